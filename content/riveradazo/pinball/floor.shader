# Between the goal lines arrows run the way that each side pushes. _Clip as for the walls.
shader PinBall/Floor
queue 2000
tag RenderType Opaque
color _Color #8fd6ff
color _Rival #ffb3a4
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
    else c = mix(c, (own ? vec3(0.33, 0.68, 0.98) : vec3(1.0, 0.52, 0.46)), 0.7 + 0.12 * step(0.5, fract((world.x + world.z) / 1.2)));
    pixel = vec4(c, 1);
}
