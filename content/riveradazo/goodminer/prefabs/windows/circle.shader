# Dark but for a circle. It is for canvases over everything, where a world unit is a pixel.
shader GoodMiner/Circle
queue 3000
color _Color white
texture _MainTex white
vector _Center 0 0 0 0
float _Slider 0
# The middle of the screen, and pixels a canvas unit.
vector _Screen 540 960 0.8205 0

pass
blend alpha 1-alpha
depthwrite off
cull none

fragment
void main()
{
    float away = length((world.xy - _Screen.xy) / _Screen.z - _Center.xy);
    pixel = tint * _Color;
    pixel.a *= smoothstep(_Slider, _Slider + 6.0, away);
    pixel.rgb = mix(vec3(1.0, 0.78, 0.18), pixel.rgb, smoothstep(_Slider + 8.0, _Slider + 14.0, away));
}
