# Things of light and smoke: particles, sprites and meshes. A material chooses how they meet what is behind them: _DstBlend 10
# covers it, 1 adds light to it.
shader Effect
queue 3000
tag RenderType Transparent
color _Color white
color _TintColor white
texture _MainTex white
float _SrcBlend 5
float _DstBlend 10
float _ZWrite 0
float _ZTest 4
float _Cull 0
float _Stencil 0
float _StencilComp 8
float _StencilOp 0

fragment
void main() { pixel = _Color * _TintColor * texture(_MainTex, uv.xy * _MainTex_ST.xy + _MainTex_ST.zw) * tint; }
