# Dry earth with pebbles; where _Grass is 1, a lawn with daisies that ends in a ragged circle.
shader Earth
queue 2000
tag RenderType Opaque
color _Color white
color _Patch white
float _Grass 0

fragment
float spot(vec2 at, float step, float size, float often)
{
    vec2 cell = floor(at / step);
    vec3 h = fract(sin(vec3(dot(cell, vec2(12.9, 78.2)), dot(cell, vec2(39.3, 11.1)), dot(cell, vec2(73.1, 52.2)))) * 43758.5);
    float far = length(fract(at / step) - 0.25 - 0.5 * h.xy) * step;
    return h.z < often ? 1.0 - smoothstep(size * 0.7, size, far) : 0.0;
}

void main()
{
    vec2 p = world.xz;
    if (_Grass > 0.5)
    {
        vec2 way = uv.xy - 0.5;
        if (length(way) > 0.44 + 0.05 * grain(vec3(p * 2.6, 4.0)) + 0.012 * sin(atan(way.y, way.x) * 34)) discard;
    }
    vec3 c = mix(_Color.rgb, _Patch.rgb, smoothstep(0.35, 0.65, grain(vec3(p * 0.9, 0.5))));
    if (_Grass > 0.5)
    {
        c *= 0.94 + 0.1 * step(0.5, fract((p.x + p.y) * 0.7));
        c = mix(c, vec3(1.0, 0.98, 0.94), spot(p, 0.55, 0.07, 0.4));
        c = mix(c, vec3(1.0, 0.75, 0.1), spot(p, 0.55, 0.03, 0.4));
    }
    else c = mix(c, _Color.rgb * 0.86, spot(p, 0.8, 0.07, 0.45));
    vec3 n = normalize(facing);
    pixel = vec4(c * (softLight(n) + sunColor.rgb * max(dot(n, sunDirection.xyz), 0.0) * sunlit(n)), 1.0);
}
