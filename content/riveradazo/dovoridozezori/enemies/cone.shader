# What somebody sees, on the ground: clear red with a rim, brighter once he sees the hero.
shader Assassin/Cone
queue 2900
color _Color #ff2238
float _Depth 0.42
vector _Fan 3 0.4 0 0

pass
blend alpha 1-alpha
depthwrite off
cull none

vertex
void main()
{
    show();
    uv.xyz = position;
}

fragment
void main()
{
    // _Fan: how far, half the opening in radians, and 1 for one that sees.
    float far = length(uv.xz), edge = _Fan.x - far;
    if (_Fan.y < 3.0) edge = min(edge, far * sin(max(_Fan.y - abs(atan(uv.x, uv.z)), 0.0)));
    float rim = 1.0 - smoothstep(0.035, 0.06, edge);
    float pulse = _Fan.z * (0.3 + 0.12 * sin(time.x * 30.0));
    pixel = vec4(mix(_Color.rgb, vec3(1.0, 0.75, 0.55), pulse * 0.5), max(_Depth + pulse, rim * 0.95));
}
