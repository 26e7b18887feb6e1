# Of an after-image that fades: its edges glow longest.
shader Ghost
queue 2900
color _Color white
texture _MainTex white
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
    float rim = pow(1.0 - abs(dot(normalize(facing), towardsEye())), max(_FresnelStrength, 0.01));
    vec3 own = texture(_MainTex, uv.xy * _MainTex_ST.xy + _MainTex_ST.zw).rgb;
    pixel = vec4(mix(_Color.rgb, own, _MainTexStrength), _Alpha * clamp(0.35 + rim * _FresnelColorStrength, 0.0, 1.0));
}
