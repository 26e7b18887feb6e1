# Interface elements without their colours. Apart from the last lines as interface.shader.
shader Unlit/Gray
queue 3000
tag RenderType Transparent
color _Color white
texture _MainTex white
float _Stencil 0
float _StencilComp 8
float _StencilOp 0
float _StencilReadMask 255
float _StencilWriteMask 255
float _ColorMask 15
float _AlphaClip 0

pass
blend alpha 1-alpha
depthwrite off
cull none

fragment
void main()
{
    pixel = _Color * texture(_MainTex, uv.xy) * tint;
    pixel.rgb = vec3(dot(pixel.rgb, vec3(0.299, 0.587, 0.114)));
    if (_AlphaClip > 0.5 && pixel.a < 0.001) discard;
}
