# White tiles that keep the paint of four teams: fat, with a raised edge, and wet.
shader Paint Ground
queue 2000
tag RenderType Opaque
color _Color white
texture _MainTex white
texture _SplatTex black
vector _SplatTexSize 256 256 0 0
color _SplatColor1 black
color _SplatColor2 black
color _SplatColor3 black
color _SplatColor4 black

fragment
/// How thick the paint lies, whoever's it is.
float thick(vec2 at)
{
    vec4 p = texture(_SplatTex, at);
    return smoothstep(0.3, 0.95, max(max(p.r, p.g), max(p.b, p.a)));
}

void main()
{
    vec2 e = 1.0 / _SplatTexSize.xy;
    vec4 paint = smoothstep(0.46, 0.54, texture(_SplatTex, uv1.xy));
    vec2 cell = floor(world.xz);
    float tile = mod(cell.x + cell.y, 2.0), joint = max(abs(fract(world.x) - 0.5), abs(fract(world.z) - 0.5));
    vec3 c = 1.06 * _Color.rgb * texture(_MainTex, uv1.xy).rgb * (mix(0.965, 1.0, tile) - 0.05 * smoothstep(0.475, 0.49, joint));
    c = mix(mix(mix(mix(c, _SplatColor1.rgb, paint.r), _SplatColor2.rgb, paint.g), _SplatColor3.rgb, paint.b), _SplatColor4.rgb, paint.a);
    float wet = max(max(paint.r, paint.g), max(paint.b, paint.a));
    vec3 slope = vec3(thick(uv1.xy - vec2(e.x, 0.0)) - thick(uv1.xy + vec2(e.x, 0.0)), 0.0, thick(uv1.xy - vec2(0.0, e.y)) - thick(uv1.xy + vec2(0.0, e.y)));
    // Small waves, so that large spots shine here and there.
    slope.xz += vec2(grain(world * 1.7) - 0.5, grain(world * 1.7 + 7.0) - 0.5) * 0.5;
    vec3 n = normalize(vec3(0.0, 1.0, 0.0) + slope * wet * 0.9), eyeward = towardsEye();
    vec3 light = softLight(n) + sunColor.rgb * max(dot(n, sunDirection.xyz), 0.0) * sunlit(vec3(0.0, 1.0, 0.0));
    float glint = pow(max(dot(n, normalize(eyeward + sunDirection.xyz)), 0.0), 90.0) * wet * 0.6;
    pixel = fogged(vec4(c * light + glint, 1.0));
}
