# A sprite that flashes and is never quite gone: where no sign is, the way is free.
shader DrawBallWay/Warn
queue 3000
tag RenderType Transparent
color _Color white
texture _MainTex white

pass
blend alpha 1-alpha
depthwrite off
cull none

fragment
void main()
{
    pixel = _Color * texture(_MainTex, uv.xy) * vec4(tint.rgb, max(tint.a, 0.5));
}
