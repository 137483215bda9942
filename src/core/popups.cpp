/*
 * Defines the function through which callers reach the shared popups.
 */
#include "core/popups.h"

Popups& popups() {
    static Popups one;
    return one;
}
