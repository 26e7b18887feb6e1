# Shows bright sky and dark ground, as polished things do.
shader Metal
queue 2000
tag RenderType Opaque
color _Color #c9ced6
texture _MainTex white
color _EmissionColor #00000000
float _Gloss 0.8

fragment
void main()
{
    vec4 c = _Color * texture(_MainTex, uv.xy * _MainTex_ST.xy + _MainTex_ST.zw) * tint;
    vec3 n = normalize(gl_FrontFacing ? facing : -facing), eyeward = towardsEye();
    float up = reflect(-eyeward, n).y;
    // A bright band at the horizon is what makes a surface look like metal.
    float horizon = exp(-abs(up - 0.12) * 5.0) * 0.55;
    vec3 mirrored = mix(groundLight.rgb * 0.9, skyLight.rgb * 1.5, smoothstep(-0.25, 0.5, up)) + horizon;
    float sun = sunlit(n);
    float glint = pow(max(dot(n, normalize(eyeward + sunDirection.xyz)), 0.0), mix(8.0, 120.0, _Gloss)) * sun;
    vec3 light = mirrored * mix(0.6, 1.0, shine.x) + sunColor.rgb * max(dot(n, sunDirection.xyz), 0.0) * 0.35 * sun + lampLight(n);
    pixel = fogged(vec4(c.rgb * light + glint * sunColor.rgb * 0.8 + _EmissionColor.rgb, c.a));
}
