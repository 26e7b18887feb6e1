# Moves its picture along the belt alone: across it, the arrows would slide off.
shader Belt
queue 2000
tag RenderType Opaque
texture _MainTex white

fragment
void main()
{
    pixel = texture(_MainTex, vec2(uv.x * _MainTex_ST.x + _MainTex_ST.z, uv.y)) * tint;
}
