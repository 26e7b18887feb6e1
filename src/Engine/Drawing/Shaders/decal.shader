# A picture that lies on other surfaces, in their light.
shader Decal
queue 2450
tag RenderType Transparent
color _Color white
texture _MainTex white

pass
blend alpha 1-alpha
depthwrite off
depthoffset -2

fragment
void main()
{
    vec4 c = _Color * texture(_MainTex, uv.xy) * tint;
    vec3 n = normalize(facing);
    float sun = clamp((dot(n, sunDirection.xyz) + 0.25) / 1.25, 0, 1) * sunlit(n);
    pixel = fogged(vec4(c.rgb * (softLight(n) + sunColor.rgb * sun + lampLight(n)), c.a));
}
