# Things of light and smoke: particles, sprites and meshes. A material chooses how they meet what is behind them: _DstBlend 10
# covers it, 1 adds light to it. With _Core the thickest parts of a picture glow hotter: red turns to
# orange, yellow and white.
shader Effect
queue 3000
tag RenderType Transparent
color _Color white
color _TintColor white
texture _MainTex white
float _Core 0
float _SrcBlend 5
float _DstBlend 10
float _ZWrite 0
float _ZTest 4
float _Cull 0
float _Stencil 0
float _StencilComp 8
float _StencilOp 0

fragment
void main()
{
    vec4 picture = texture(_MainTex, uv.xy * _MainTex_ST.xy + _MainTex_ST.zw);
    pixel = _Color * _TintColor * picture * tint;
    pixel.rgb = 1 - pow(1 - clamp(pixel.rgb, 0.0, 1.0), vec3(1 + 6 * _Core * smoothstep(0.4, 1.0, picture.a)));
}
