# Tiles of a yard in two tones, each with a soft edge. The world of the game is twenty times as large as its lengths say.
shader AttackHole/Ground
queue 2000
tag RenderType Opaque
color _Color #efe2c4
color _Second #e7d6b2
color _Edge #d3bd92
float _Tile 0.24

fragment
void main()
{
    vec2 at = world.xz / 20.0 / _Tile, place = abs(fract(at) - 0.5), soft = fwidth(at) * 1.5;
    float checker = mod(floor(at.x) + floor(at.y), 2.0);
    // The distance from a tile's middle, with round corners.
    float far = length(max(place - 0.36, 0.0)) + 0.36;
    float edge = smoothstep(0.47 - soft.x, 0.47 + soft.x, far) * clamp(1.0 - max(soft.x, soft.y) * 1.5, 0.0, 1.0);
    vec3 c = mix(mix(_Color.rgb, _Second.rgb, checker), _Edge.rgb, edge * 0.75);
    vec3 n = normalize(facing);
    pixel = fogged(vec4(c * (softLight(n) + sunColor.rgb * max(dot(n, sunDirection.xyz), 0.0) * sunlit(n)), 1));
}
