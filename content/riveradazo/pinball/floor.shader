# Between the goal lines arrows run the way that each side pushes. _Clip as for the walls. Behind them lies a pattern:
# stripes, squares, dots or waves.
shader PinBall/Floor
queue 2000
tag RenderType Opaque
color _Color #8fd6ff
color _Deep #54adfa
color _Rival #ffb3a4
color _RivalDeep #ff8575
float _Pattern 0
float _Clip 0
float _Length 3.6

fragment
void main()
{
    bool own = world.z < _Clip * _Length;
    vec3 c = (own ? _Color : _Rival).rgb;
    if (abs(world.z) < 3.4)
    {
        float way = own ? 1.0 : -1.0;
        float arrow = way * world.z + 0.45 * abs(world.x) - time.x * 0.7;
        c *= mix(0.9, 1.03, smoothstep(0.48, 0.52, abs(fract(arrow / 2.0) - 0.5) * 2));
    }
    else
    {
        float mark = _Pattern < 0.5 ? step(0.5, fract((world.x + world.z) / 1.2))
            : _Pattern < 1.5 ? mod(floor(world.x / 1.1) + floor(world.z / 1.1), 2.0)
            : _Pattern < 2.5 ? 1.0 - smoothstep(0.24, 0.28, length(fract(world.xz / 1.3) - 0.5))
            : step(0.5, fract(world.z / 1.1 + 0.16 * sin(world.x * 2.6)));
        c = mix(c, (own ? _Deep : _RivalDeep).rgb, 0.72 + 0.16 * mark);
    }
    pixel = vec4(c, 1);
}
