# Things that are too large for the hole yet: pale, with a breath of their own colour.
shader AttackHole/Gray
queue 2000
tag RenderType Opaque
color _Color #b9bccb

fragment
void main()
{
    vec3 own = tint.rgb;
    vec3 c = mix(_Color.rgb * (0.45 + 0.75 * dot(own, vec3(0.3, 0.59, 0.11))), own, 0.18);
    vec3 n = normalize(gl_FrontFacing ? facing : -facing);
    float sun = clamp((dot(n, sunDirection.xyz) + 0.25) / 1.25, 0.0, 1.0) * sunlit(n);
    pixel = fogged(vec4(c * (softLight(n) + sunColor.rgb * sun), 1));
}
