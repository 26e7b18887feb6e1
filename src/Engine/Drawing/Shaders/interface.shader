# Interface elements, which can blink as a warning. Masks set the stencil values; with _AlphaClip, invisible pixels leave no mark there.
shader Interface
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
float _ZTest 4
float _AlphaClip 0
switch UI_BLINK _UseUIBlink

pass
blend alpha 1-alpha
depthwrite off
cull none

fragment
void main()
{
    pixel = _Color * texture(_MainTex, uv.xy) * tint;
    if (_UseUIBlink > 0.5) pixel.rgb = mix(pixel.rgb, vec3(1), 0.75 * pow(0.5 + 0.5 * sin(time.x * 9), 2));
    if (_AlphaClip > 0.5 && pixel.a < 0.001) discard;
}
