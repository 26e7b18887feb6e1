# What stands in the room and takes no shadow: brightest where the lamp shines, and blue while it is off.
shader ShadowTrick/Wall
queue 2000
tag RenderType Opaque
color _Color white
texture _MainTex white

fragment
void main()
{
    vec3 c = _Color.rgb * tint.rgb * texture(_MainTex, world.xy * 0.5).rgb;
    vec3 n = normalize(facing);
    float pool = 1.0 - smoothstep(1.6, 6.4, distance(world.xy, vec2(0.0, 1.5)));
    float lamp = clamp(sunColor.r * 1.6, 0.0, 1.0);
    c *= mix(0.78, 1.12, pool) * (0.82 + 0.18 * max(-n.z, n.y));
    vec3 night = vec3(0.34, 0.3, 0.62) * (0.25 + 0.75 * dot(c, vec3(0.3, 0.59, 0.11)));
    pixel = vec4(mix(mix(night, c, 0.12), c, lamp), 1.0);
}
