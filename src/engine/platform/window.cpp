/*
 * Connects SDL to the engine: it opens the window, turns system events into input calls and window
 * events, and wraps a few services of the machine. The main path is listen(), which drains SDL's
 * queue and passes positions on in screen pixels with y pointing up. Termination signals take a
 * detour through a flag that listen() picks up. Typing, screen saver and browser calls do nothing
 * while graphics are not open.
 */
#include "engine/platform/window.h"

#include <csignal>

#include <SDL.h>

#include "engine/draw/graphics.h"
#include "engine/draw/screen.h"
#include "engine/input/input.h"

namespace engine {
namespace {

// Set by the signal handlers and cleared by listen(); this type may be written from a handler.
volatile std::sig_atomic_t asked = 0;

/// SDL counts from the upper left and in window points, we from the lower left and in pixels.
Vec2 toPixels(float x, float y) {
    int w = 1, h = 1;
    SDL_GetWindowSize(graphics().window(), &w, &h);
    // With a window of 1280x720 points on 2560x1440 pixels, the point (100, 200) becomes (200,
    // 1040).
    return {x * screen().pixels().x / float(w), screen().pixels().y - y * screen().pixels().y / float(h)};
}
Vec2 mouse() {
    int x = 0, y = 0;
    SDL_GetMouseState(&x, &y);
    return toPixels(float(x), float(y));
}
// SDL gives finger positions as fractions of the window, so they need no window size: y 0.25 on
// 1440 pixels becomes 1080.
Vec2 touch(const SDL_TouchFingerEvent& f) { return {f.x * screen().pixels().x, (1 - f.y) * screen().pixels().y}; }

// The mouse shares press, drag and release with the fingers and is told apart by this id.
constexpr int mouseFinger = -1;

}  // namespace

bool Window::open(const std::string& title) {
    // Input fields show only finished text, so the IME must draw Japanese and Korean while it is being composed.
    SDL_SetHint(SDL_HINT_IME_INTERNAL_EDITING, "1");
    // A phone-shaped window that fits on the desk.
    int width = 1280, height = 720;
    SDL_Rect desk;
    // The order matters: desk is filled by the bounds query, so its size may be read only after
    // that succeeded. A usable area of 1920x1040 gives 1600x900; 1440x900, or a failed query,
    // keeps 1280x720.
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) == 0 && SDL_GetDisplayUsableBounds(0, &desk) == 0 && desk.w >= 1700 &&
        desk.h >= 950)
        width = 1600, height = 900;
    if (!graphics().open(width, height, true, title)) return false;
    // Without a display there is still a driver that draws for nobody.
    const std::string driver = SDL_GetCurrentVideoDriver();
    // The window just opened is closed again, so the caller sees the same result as for a failed
    // open.
    if (driver == "offscreen" || driver == "dummy") return graphics().close(), false;
    // On a high-density display the renderer has more pixels than the window has points, so the
    // size asked for above cannot serve as the screen size.
    SDL_GetRendererOutputSize(graphics().renderer(), &width, &height);
    screen().resize(width, height);
    // SDL may begin with text input switched on; here it waits for startTyping().
    SDL_StopTextInput();
    return true;
}

void Window::heedSignals() {
    // A handler may do very little, so it leaves a mark and listen() sends the event from ordinary
    // code.
    std::signal(SIGTERM, [](int) { asked = 1; });
    std::signal(SIGINT, [](int) { asked = 1; });
    // A closed terminal ends the game in the same way, unless it was started with nohup.
    if (std::signal(SIGHUP, [](int) { asked = 1; }) == SIG_IGN) std::signal(SIGHUP, SIG_IGN);
}

void Window::listen() {
    // Cleared before the event goes out. Several signals between two calls end in one closing
    // event.
    if (asked) asked = 0, closing();
    SDL_Event e;
    while (SDL_PollEvent(&e)) switch (e.type) {
            case SDL_QUIT:
            case SDL_APP_TERMINATING: closing(); break;
            case SDL_APP_WILLENTERBACKGROUND:
            case SDL_APP_DIDENTERFOREGROUND:
                // True only when the event changes the state, so a repeated one is not announced.
                // Minimising uses the same flag: a window that is minimised and then sent to the
                // background reports one pause. The flag is set before the listeners run, so
                // isPaused() already agrees with what they are told.
                if (paused_ != (e.type == SDL_APP_WILLENTERBACKGROUND)) paused(paused_ = !paused_);
                break;
            case SDL_WINDOWEVENT:
                if (e.window.event == SDL_WINDOWEVENT_SIZE_CHANGED) {
                    int w = 0, h = 0;
                    // Asked from the renderer because the event carries the size in points.
                    SDL_GetRendererOutputSize(graphics().renderer(), &w, &h);
                    screen().resize(w, h);
                } else if (e.window.event == SDL_WINDOWEVENT_MINIMIZED && !paused_) paused(paused_ = true);
                else if (e.window.event == SDL_WINDOWEVENT_RESTORED && paused_) paused(paused_ = false);
                break;
            case SDL_MOUSEBUTTONDOWN:
                // SDL also makes mouse events out of touches. Without this test, here and in the
                // two cases below, one tap would arrive as a finger and as the mouse.
                if (e.button.which != SDL_TOUCH_MOUSEID && e.button.button == SDL_BUTTON_LEFT)
                    input().press(mouseFinger, toPixels(float(e.button.x), float(e.button.y)));
                break;
            case SDL_MOUSEBUTTONUP:
                if (e.button.which != SDL_TOUCH_MOUSEID && e.button.button == SDL_BUTTON_LEFT)
                    input().release(mouseFinger, toPixels(float(e.button.x), float(e.button.y)));
                break;
            case SDL_MOUSEMOTION:
                if (e.motion.which != SDL_TOUCH_MOUSEID)
                    input().drag(mouseFinger, toPixels(float(e.motion.x), float(e.motion.y)));
                break;
            case SDL_MOUSEWHEEL: input().wheel(mouse(), e.wheel.preciseY); break;
            case SDL_FINGERDOWN: input().press(int(e.tfinger.fingerId), touch(e.tfinger)); break;
            case SDL_FINGERMOTION: input().drag(int(e.tfinger.fingerId), touch(e.tfinger)); break;
            case SDL_FINGERUP: input().release(int(e.tfinger.fingerId), touch(e.tfinger)); break;
            case SDL_TEXTINPUT: input().type(e.text.text); break;
            case SDL_KEYDOWN:
                // The back button of Android arrives as SDLK_AC_BACK and acts like Escape.
                if (e.key.keysym.sym == SDLK_ESCAPE || e.key.keysym.sym == SDLK_AC_BACK) input().back();
                else if (e.key.keysym.sym == SDLK_BACKSPACE) input().key(Input::Key::Erase);
                else if (e.key.keysym.sym == SDLK_RETURN || e.key.keysym.sym == SDLK_KP_ENTER)
                    input().key(Input::Key::Enter);
                break;
        }
}

void Window::startTyping(const Rect& where) {
    if (!graphics().isOpen()) return;
    SDL_Rect area{int(where.x), int(screen().pixels().y - where.top()), int(where.w), int(where.h)};
    SDL_SetTextInputRect(&area);
    SDL_StartTextInput();
}
void Window::stopTyping() {
    if (graphics().isOpen()) SDL_StopTextInput();
}
void Window::keepAwake(bool on) {
    if (graphics().isOpen()) on ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
}

Window& window() {
    static Window one;
    return one;
}

std::string deviceLanguage() {
    SDL_Locale* all = SDL_GetPreferredLocales();
    // The list is in order of preference, so its first entry is taken. The text is copied before
    // the list is freed, and a missing list gives an empty string.
    std::string first = all && all->language ? all->language : "";
    SDL_free(all);
    return first;
}

void showMessageBox(const std::string& title, const std::string& text) {
    // SDL allows this call even before it is initialised, so a failed start can still be reported.
    SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_WARNING, title.c_str(), text.c_str(), graphics().window());
}

// Success means that the system accepted the request, not that the page was shown.
bool openAddress(const std::string& url) { return graphics().isOpen() && SDL_OpenURL(url.c_str()) == 0; }

}  // namespace engine
