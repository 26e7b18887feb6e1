# Colour times picture times vertex colour, in soft sunlight with light from sky and ground and a faint bright rim.
shader Lit
queue 2000
tag RenderType Opaque
color _Color white
texture _MainTex white
color _EmissionColor #00000000
float _Rim 0.12

fragment
void main()
{
    vec4 c = _Color * texture(_MainTex, uv.xy * _MainTex_ST.xy + _MainTex_ST.zw) * tint;
    vec3 n = normalize(gl_FrontFacing ? facing : -facing);
    // Wrapped a little round the edge, which looks softer than a hard half.
    float sun = clamp((dot(n, sunDirection.xyz) + 0.25) / 1.25, 0, 1) * sunlit(n);
    vec3 light = softLight(n) + sunColor.rgb * sun + lampLight(n);
    float rim = pow(1 - clamp(dot(n, towardsEye()), 0.0, 1.0), 3) * _Rim;
    pixel = fogged(vec4(c.rgb * light + rim * skyLight.rgb + _EmissionColor.rgb, c.a));
}
