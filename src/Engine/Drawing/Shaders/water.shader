# Slow waves in light and deep blue, with the sky at flat angles and sparks of sun. On big waves seen from above these grow into white streaks: _Sparks 0 puts them out.
shader Water
queue 2450
tag RenderType Opaque
color _Color #7fd0e6
color _DeepColor #4aa9d0
float _Speed 1
float _Size 1
float _Sparks 1

fragment
float wave(vec2 p, float t)
{
    return sin(p.x * 1.3 + t) * 0.5 + sin(p.y * 1.7 - t * 1.2 + p.x * 0.6) * 0.3 + sin((p.x + p.y) * 3.1 + t * 1.9) * 0.2;
}

void main()
{
    vec2 p = world.xz / _Size;
    float t = time.x * _Speed, e = 0.05, h = wave(p, t);
    vec3 n = normalize(vec3((h - wave(p + vec2(e, 0.0), t)) / e * 0.13, 1.0, (h - wave(p + vec2(0.0, e), t)) / e * 0.13));
    vec3 eyeward = towardsEye();
    float low = pow(1.0 - clamp(dot(n, eyeward), 0.0, 1.0), 4.0);
    float spark = pow(max(dot(n, normalize(eyeward + sunDirection.xyz)), 0.0), 160.0) * sunlit(vec3(0.0, 1.0, 0.0)) * _Sparks;
    float foam = smoothstep(0.72, 0.8, h) * 0.25;
    vec3 c = mix(_DeepColor.rgb, _Color.rgb, smoothstep(-0.9, 0.9, h)) * tint.rgb;
    pixel = fogged(vec4(mix(c, skyLight.rgb * 1.6, low * 0.6 * shine.x) + foam + spark, 1.0));
}
