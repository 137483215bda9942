#pragma once
// A bit of tree to test on, and frames at will.
#include "engine/platform/loop.h"
#include "engine/scene/build.h"
#include "engine/tree/tree.h"

/// Its nodes are gone after the test.
struct StageTest : testing::Test {
    engine::Node& stage = engine::tree().addChild("test");
    engine::Part<engine::Node> standing = &stage;  ///< none once the test has loaded a scene in its place
    void TearDown() override {
        if (standing) standing->destroy();
        engine::playFrame(0);
    }
    void frames(int count, float seconds = 0.1f) {
        while (count-- > 0) engine::playFrame(seconds);
    }
    engine::Node& make(const std::string& xml) {
        static int number = 0;
        const auto* file = engine::Document::fromText("test " + std::to_string(++number), xml);
        return engine::build(engine::Markup(*file, file->root()), stage);
    }
};
