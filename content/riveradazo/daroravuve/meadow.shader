# Grass in soft patches, with daisies here and there.
shader DaroRavuve/Meadow
queue 2000
tag RenderType Opaque
color _Color #8fcf5a
color _DarkColor #6fb74a

fragment
void main()
{
    vec3 n = normalize(facing);
    float patches = grain(vec3(world.x, 0, world.z) * 0.35) * 0.6 + grain(vec3(world.x, 3, world.z) * 1.3) * 0.25 + grain(vec3(world.x * 11.0, 0, world.z * 5.0)) * 0.15;
    vec3 c = mix(_DarkColor.rgb, _Color.rgb, smoothstep(0.25, 0.75, patches));
    vec2 cell = floor(world.xz * 1.1);
    vec3 chance = fract(sin(vec3(dot(cell, vec2(12.99, 78.23)), dot(cell, vec2(39.35, 11.13)), dot(cell, vec2(73.16, 52.24)))) * 43758.55);
    float flower = distance(fract(world.xz * 1.1), 0.2 + 0.6 * chance.xy);
    if (chance.z > 0.72) c = mix(c, chance.x > 0.5 ? vec3(1.0, 1.0, 0.96) : vec3(1.0, 0.86, 0.36), smoothstep(0.1, 0.075, flower));
    if (chance.z > 0.72) c = mix(c, vec3(1.0, 0.7, 0.2), smoothstep(0.04, 0.025, flower));
    float sun = clamp((dot(n, sunDirection.xyz) + 0.25) / 1.25, 0, 1) * sunlit(n);
    pixel = fogged(vec4(c * (softLight(n) + sunColor.rgb * sun), 1));
}
