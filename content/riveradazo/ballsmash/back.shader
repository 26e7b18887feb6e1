# Two colours from the bottom to the top, with soft rays from behind the tower.
shader BallSmash/Back
queue 1900
color _Color0 red
color _Color1 black

pass
depthwrite off
cull none

fragment
void main()
{
    vec2 way = uv.xy - vec2(0.5, 0.5);
    float ray = smoothstep(0.35, 0.65, 0.5 + 0.5 * sin(atan(way.y, way.x) * 12.0 + time.x * 0.15));
    vec3 c = mix(_Color0.rgb, _Color1.rgb, smoothstep(0.22, 0.78, uv.y));
    pixel = vec4(c + ray * 0.05 + 0.1 * exp(-dot(way, way) * 30.0), 1);
}
