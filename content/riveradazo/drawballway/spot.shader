# A sprite that keeps a spot of colour where something hit it.
shader DrawBallWay/Spot
queue 3000
tag RenderType Transparent
color _Color white
texture _MainTex white
texture _SpotTex white
color _SpotColor #00000000
float _SpotSize 1
float _X 0.5
float _Y 0.5

pass
blend alpha 1-alpha
depthwrite off
cull none

fragment
void main()
{
    pixel = _Color * texture(_MainTex, uv.xy) * tint;
    // Well on the body: at the very edge little of it would show.
    vec2 at = (uv.xy - mix(vec2(0.5), vec2(_X, _Y), 0.55)) / (0.4 * _SpotSize) + 0.5;
    vec4 spot = texture(_SpotTex, clamp(at, 0.0, 1.0)) * _SpotColor;
    pixel.rgb = mix(pixel.rgb, spot.rgb, spot.a);
}
