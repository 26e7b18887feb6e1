# A sprite with a bright edge. Several parts have one edge together: what one part covers, the edge of another leaves alone.
shader DedoDaDazu/Outline
queue 3000
tag RenderType Transparent
color _Color white
color _OutlineColor white
texture _MainTex white
float _Width 11

pass
blend alpha 1-alpha
depthwrite off
cull none
stencil 64 always replace

fragment
void main()
{
    pixel = _Color * texture(_MainTex, uv.xy) * tint;
    if (pixel.a < 0.5) discard;
}

pass
blend alpha 1-alpha
depthwrite off
cull none
stencil 64 notequal

fragment
void main()
{
    vec2 texel = _Width / vec2(textureSize(_MainTex, 0));
    float around = 0;
    for (int i = 0; i < 12; i++)
    {
        float angle = float(i) * 0.5236;
        around = max(around, texture(_MainTex, uv.xy + vec2(cos(angle), sin(angle)) * texel).a);
    }
    vec4 own = _Color * texture(_MainTex, uv.xy) * tint;
    pixel = vec4(mix(_OutlineColor.rgb, own.rgb, own.a), max(around, own.a) * tint.a);
}
