# A soft round shadow on a flat quad, for things that need no real one.
shader Blob Shadow
queue 2490
tag RenderType Transparent
color _Color #1d2a4455

pass
blend alpha 1-alpha
depthwrite off
cull none
depthoffset -2

fragment
void main()
{
    float far = length(uv.xy - 0.5) * 2.0;
    pixel = vec4(_Color.rgb, _Color.a * smoothstep(1.0, 0.1, far)) * tint;
}
