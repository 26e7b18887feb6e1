# Paint on the ground, which ends where the hole is.
shader AttackHole/Road
queue 2400
tag RenderType Transparent
color _Color #ffffffa0

pass
blend alpha 1-alpha
depthwrite off

fragment
// Its middle on the ground, and how wide it is to a side.
uniform vec4 _Hole;

void main()
{
    if (distance(world.xz, _Hole.xy) < _Hole.z) discard;
    pixel = fogged(_Color);
}
