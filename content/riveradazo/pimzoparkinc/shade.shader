# A soft shadow below a box, where the sun throws none.
shader PimzoParkInc/Shade
queue 2490
tag RenderType Transparent
color _Color #2a1a5266

pass
blend alpha 1-alpha
depthwrite off
cull none

vertex
void main()
{
    show();
    if (hasSunShadow(world)) tint.a = 0.0;
}

fragment
void main()
{
    vec2 edge = smoothstep(vec2(0.0), vec2(0.22), 0.5 - abs(uv.xy - 0.5));
    pixel = vec4(_Color.rgb, _Color.a * edge.x * edge.y * tint.a);
}
