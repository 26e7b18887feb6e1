# Water in an open pipe: one sees as much as has spread from where it came in.
shader Pipe Water
queue 2000
tag RenderType Opaque
color _Color white
float _MidPosX 0
float _MidPosZ 0
float _Radius 0

fragment
void main()
{
    vec2 way = world.xz - vec2(_MidPosX, _MidPosZ);
    float left = _Radius + 0.03 * sin(atan(way.y, way.x) * 9 + time.x * 14) - length(way);
    if (left < 0) discard;
    vec3 n = normalize(facing);
    float glint = smoothstep(0.55, 0.8, grain(vec3(world.xz * 7 - time.x * vec2(0.9, 1.3), time.x * 0.8)));
    vec3 c = _Color.rgb * (0.86 + 0.2 * n.y) + glint * 0.22;
    // Foam runs in front.
    c = mix(vec3(1), c, _Radius < 0.95 ? smoothstep(0.02, 0.12, left) : 1.0);
    pixel = vec4(c, 1);
}
