# Ploughed earth with what a harvester leaves of the stalks.
shader DaroRavuve/Soil
queue 2000
tag RenderType Opaque
color _Color #b98a55
color _StubbleColor #ecc980

fragment
void main()
{
    vec3 n = normalize(facing);
    vec2 at = world.xz + 0.02 * vec2(sin(world.z * 9.0), sin(world.x * 7.0));
    float furrow = 0.5 + 0.5 * cos(at.x * 25.13), earth = grain(world * vec3(2.5, 1, 2.5)) * 0.6 + grain(world * 9.0) * 0.4;
    vec3 c = _Color.rgb * (0.82 + 0.1 * furrow + 0.22 * earth);
    // Four rows a metre, broken into tufts.
    vec2 cell = floor(at * vec2(4, 7)), within = fract(at * vec2(4, 7)) - 0.5;
    float chance = fract(sin(dot(cell, vec2(12.99, 78.23))) * 43758.55);
    float tuft = smoothstep(0.3, 0.12, abs(within.x + (chance - 0.5) * 0.3)) * smoothstep(0.5, 0.3, abs(within.y)) * step(0.25, chance);
    c = mix(c, _StubbleColor.rgb * (0.85 + 0.25 * chance), tuft * 0.75);
    float sun = clamp((dot(n, sunDirection.xyz) + 0.25) / 1.25, 0, 1) * sunlit(n);
    pixel = fogged(vec4(c * (softLight(n) + sunColor.rgb * sun), 1));
}
