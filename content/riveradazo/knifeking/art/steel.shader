# The blade: lit steel with a bright rim. The faster it turns, the whiter it gets.
shader Blade
queue 2000
color _Color #cfd8ea
texture _MainTex white
float _SpeedX 0

fragment
void main()
{
    vec4 c = _Color * texture(_MainTex, uv.xy);
    vec3 n = normalize(gl_FrontFacing ? facing : -facing);
    vec3 light = softLight(n) + sunColor.rgb * clamp(dot(n, sunDirection.xyz) * 0.8 + 0.2, 0, 1);
    float shine = pow(clamp(dot(n, normalize(sunDirection.xyz + towardsEye())), 0.0, 1.0), 24);
    pixel = fogged(vec4(mix(c.rgb * light, vec3(1), _SpeedX * 0.3) + shine * 0.5, c.a));
}
