# Thick paint in the air and in tanks. What shines by itself lifts it only a little, or it would look flat.
shader Wet
queue 2000
tag RenderType Opaque
color _Color white
color _EmissionColor #00000000

fragment
void main()
{
    vec3 c = _Color.rgb * tint.rgb, n = normalize(gl_FrontFacing ? facing : -facing), eyeward = towardsEye();
    float sun = clamp((dot(n, sunDirection.xyz) + 0.4) / 1.4, 0.0, 1.0);
    float glint = pow(max(dot(n, normalize(eyeward + sunDirection.xyz)), 0.0), 40.0) * 0.7;
    float rim = pow(1.0 - clamp(dot(n, eyeward), 0.0, 1.0), 3.0) * 0.2;
    pixel = fogged(vec4(c * (softLight(n) + sunColor.rgb * sun) + _EmissionColor.rgb * 0.18 + glint + rim, 1.0));
}
