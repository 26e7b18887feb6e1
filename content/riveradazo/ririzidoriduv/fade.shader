# The picture through a round opening; beyond the radius it is dark.
shader RirizidOriduv/Fade
queue 3000
texture _MainTex white
float _Radius 1.5

pass
depthwrite off
cull none

fragment
void main()
{
    vec2 way = (uv.xy - 0.5) * vec2(size.x / size.y, 1.0) * 2.0;
    float dark = smoothstep(_Radius - 0.012, _Radius, length(way));
    pixel = mix(texture(_MainTex, uv.xy), vec4(0.07, 0.09, 0.16, 1.0), dark);
}
