shader Lit
queue 2000
tag RenderType Opaque
color _Color white
texture _MainTex white

fragment
void main() { pixel = _Color * texture(_MainTex, uv.xy) * tint; }
