# Clear in the middle, bright at the edges, with the sky on it.
shader Glass
queue 3000
tag RenderType Transparent
color _Color #cfe8f055
texture _MainTex white
float _Gloss 0.9

pass
blend alpha 1-alpha
depthwrite off

fragment
void main()
{
    vec4 c = _Color * texture(_MainTex, uv.xy * _MainTex_ST.xy + _MainTex_ST.zw) * tint;
    vec3 n = normalize(facing), eyeward = towardsEye();
    float edge = pow(1.0 - clamp(dot(n, eyeward), 0.0, 1.0), 3.0);
    float glint = pow(max(dot(n, normalize(eyeward + sunDirection.xyz)), 0.0), 90.0) * _Gloss;
    vec3 sky = mix(groundLight.rgb, skyLight.rgb, reflect(-eyeward, n).y * 0.5 + 0.5) * 1.5 * shine.x;
    pixel = fogged(vec4(mix(c.rgb, sky, edge * 0.6) + glint, clamp(c.a + edge * 0.55 + glint, 0.0, 1.0)));
}
