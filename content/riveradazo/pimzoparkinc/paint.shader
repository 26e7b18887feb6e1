# Cars. The body takes _Color, which is dark and is lit up here; the rest keeps its own hue.
shader PimzoParkInc/Paint
queue 2000
tag RenderType Opaque
color _Color white
color _Tint white
color _Albedo #00000000
float _GrayscaleIntensity 0
float _Painted 0

fragment
void main()
{
    vec3 c = tint.rgb * _Tint.rgb * mix(vec3(1.0), _Color.rgb * 2.43, _Painted);
    vec3 n = normalize(gl_FrontFacing ? facing : -facing);
    float sun = clamp((dot(n, sunDirection.xyz) + 0.25) / 1.25, 0.0, 1.0) * sunlit(n);
    float rim = pow(1.0 - clamp(dot(n, towardsEye()), 0.0, 1.0), 3.0);
    c = c * (softLight(n) + sunColor.rgb * sun) + rim * 0.12 * skyLight.rgb;
    c = mix(c, vec3(dot(c, vec3(0.3, 0.55, 0.15))) * vec3(0.86, 0.84, 0.95), _GrayscaleIntensity * 0.85);
    pixel = vec4(c + _Albedo.rgb, 1.0);
}
