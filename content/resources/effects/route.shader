# A way on a map, as wide on the screen from near and from afar. Light dashes run along it, and what lies behind the traveller
# is gone. The normals of its mesh point to the side; its coordinates are metres from the start, and -1 to 1 across.
shader Map/Route
queue 3000
tag RenderType Transparent
color _Color white
float _Width 0.0045
float _Passed 0

pass
blend alpha 1-alpha
depthwrite off
cull none

vertex
void main()
{
    show();
    world += normal * (distance(eye.xyz, world) * _Width * 0.5);
    gl_Position = toClip * vec4(world, 1);
}

fragment
void main()
{
    if (uv.x < _Passed) discard;
    // Longer from afar, by whole doublings: else they would slide while one zooms.
    float size = exp2(ceil(log2(max(eye.y, 1) * 0.035)));
    float dash = abs(fract(uv.x / size - time.x * 0.8) - 0.5) * 2;
    float soft = fwidth(dash) + 0.04, rim = smoothstep(1, 0.7, abs(uv.y));
    vec3 c = mix(_Color.rgb, vec3(1), 0.55 * smoothstep(0.45 + soft, 0.45 - soft, dash));
    pixel = fogged(vec4(c, _Color.a * rim));
}
