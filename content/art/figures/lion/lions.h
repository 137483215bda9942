#pragma once
#include "../army.h"

// The beasts of the savanna. They share their limbs; heads, bodies and what they carry tell them apart.
namespace art {

extern const Army lions;

Drawing paw(const Uniform& uniform, bool far);
Drawing hindLeg(const Uniform& uniform, bool far);
Drawing beastTail(const Uniform& uniform);
Drawing beastEye(double x, double y, double size);
Drawing beastTorso(const Uniform& uniform);
/// The lion's own: what is behind his face, and the face.
Drawing mane(const Uniform& uniform);
Drawing lionFace(const Uniform& uniform);
/// Wide shoulders; the head's bone is the middle of the face, the brow's is where helmets sit.
std::vector<Bone> beastBones(const Point& head = {-6, -214}, const Point& brow = {-14, -276});

}  // namespace art
