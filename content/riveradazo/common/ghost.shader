# Of an after-image that fades: its edges glow longest.
shader Ghost
queue 2900
color _Color white
float _FresnelStrength 1
float _FresnelColorStrength 1
float _MainTexStrength 0
float _Alpha 1

pass
blend alpha 1-alpha
depthwrite off

fragment
void main()
{
    float rim = pow(1.0 - abs(dot(normalize(facing), vec3(0.0, 0.92, -0.39))), max(_FresnelStrength, 0.01));
    pixel = vec4(_Color.rgb, _Alpha * clamp(0.35 + rim * _FresnelColorStrength, 0.0, 1.0));
}
