# Actors: clean light with a dark line around them. They can turn grey, shine by themselves, take a tint and burn away, and
# fade as one thing. The red, green and blue of a mesh point are its colour; its opacity says how thick the line is there.
shader Figure
queue 2450
tag RenderType Opaque
color _Color white
color _TintColor #ffffff00
texture _MainTex white
float _Outline 0.014
color _OutlineColor #1b1530
float _Grayness 0
switch GRAY_ON _EnableGray
float _SelfLightness 0
switch SELF_LIGHT_ON _EnableSelfLight
float _SliceAmount 0
switch DISSOLVE_ON _EnableDissolve
float _UseDissolve 0
vector _BurnSeed 0 0 0 0
color _BurnColor #ff8b2b
float _SrcBlend 5
float _DstBlend 10
float _ZWrite 1

pass
# First the nearest surface alone, so that nothing inside shows while the figure fades.
fixed on
colors off

fragment
void main()
{
    bool burns = _SliceAmount > 0 && max(_EnableDissolve, _UseDissolve) > 0.5;
    if (_Color.a < 0.004 || (burns && grain(uv1.xyz * 9 + uv.xyx + _BurnSeed.xyz) < _SliceAmount * 1.02)) discard;
    pixel = vec4(0);
}

pass
# The line: the inside of a slightly larger figure.
cull front

vertex
void main()
{
    show();
    // Parts that a clip makes vanish have no normals left.
    world += facing / max(length(facing), 0.001) * (_Outline * color.a);
    gl_Position = toClip * vec4(world, 1);
}

fragment
void main()
{
    bool burns = _SliceAmount > 0 && max(_EnableDissolve, _UseDissolve) > 0.5;
    if (_Color.a < 0.004 || tint.a < 0.1 || (burns && grain(uv1.xyz * 9 + uv.xyx + _BurnSeed.xyz) < _SliceAmount * 1.02)) discard;
    vec3 c = mix(_OutlineColor.rgb, tint.rgb * _Color.rgb, 0.22);
    if (_EnableGray > 0.5) c = mix(c, vec3(dot(c, vec3(0.3, 0.59, 0.11))), _Grayness);
    pixel = fogged(vec4(c, _Color.a));
}

pass

fragment
void main()
{
    vec4 c = _Color * texture(_MainTex, uv.xy * _MainTex_ST.xy + _MainTex_ST.zw) * vec4(tint.rgb, 1);
    vec3 n = normalize(gl_FrontFacing ? facing : -facing);
    float sun = smoothstep(-0.25, 0.55, dot(n, sunDirection.xyz)) * sunlit(n);
    vec3 light = mix(groundLight.rgb, skyLight.rgb, n.y * 0.5 + 0.5) + sunColor.rgb * sun + lampLight(n);
    // Shade keeps its colour: a plain darker one looks dirty.
    vec3 lit = c.rgb * light * mix(c.rgb * 0.35 + 0.7, vec3(1), sun);
    float away = 1 - clamp(dot(n, towardsEye()), 0.0, 1.0);
    lit += smoothstep(0.55, 0.95, away) * (0.10 + 0.22 * max(n.y, 0)) * skyLight.rgb;
    lit += pow(max(dot(reflect(-sunDirection.xyz, n), towardsEye()), 0), 24) * 0.16 * sunColor.rgb;
    if (_EnableGray > 0.5) lit = mix(lit, vec3(dot(lit, vec3(0.3, 0.59, 0.11))), _Grayness);
    lit = mix(lit, _TintColor.rgb, _TintColor.a);
    if (_EnableSelfLight > 0.5) lit += (c.rgb * 0.6 + 0.4) * _SelfLightness;
    if (_SliceAmount > 0 && max(_EnableDissolve, _UseDissolve) > 0.5)
    {
        float left = grain(uv1.xyz * 9 + uv.xyx + _BurnSeed.xyz) - _SliceAmount * 1.02;
        if (left < 0) discard;
        // From the hole outwards: white heat, embers, coal.
        lit = mix(lit, lit * 0.2, smoothstep(0.16, 0.09, left));
        lit = mix(lit, _BurnColor.rgb, smoothstep(0.1, 0.05, left));
        lit = mix(lit, _BurnColor.rgb + vec3(0.5, 0.6, 0.4), smoothstep(0.045, 0.01, left));
    }
    pixel = fogged(vec4(lit, c.a));
}
