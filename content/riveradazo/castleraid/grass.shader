# Grass as high as a hand: it is gone where the mask is set, and its cut edge can be seen where it ends above bare earth.
shader CastleRaid/Grass
queue 3000
tag RenderType Transparent
texture _MainTex white
texture _Tile white
texture _Mask black

pass
blend alpha 1-alpha
depthwrite off
cull none

fragment
const float Edge = 20.0, Shade = 44.0;

float gone(vec2 at) { return at.y < 0.0 || at.y > 1.0 ? 1.0 : texture(_Mask, at).a; }

void main()
{
    vec2 one = 1.0 / vec2(textureSize(_Mask, 0));
    // The sprite is a tenth higher than the layer, for the edge below it.
    vec2 at = vec2(uv.x, (uv.y - 0.5) * 1.1 + 0.5);
    float here = (gone(at + one * vec2(1.5, 1.5)) + gone(at - one * vec2(1.5, 1.5)) + gone(at + one * vec2(1.5, -1.5)) + gone(at - one * vec2(1.5, -1.5))) / 4.0;
    float grows = 1.0 - smoothstep(0.3, 0.7, here);
    float wall = 1.0 - gone(at + vec2(0.0, one.y * Edge));
    float shaded = 1.0 - gone(at + vec2(0.0, one.y * Shade));

    vec3 green = texture(_Tile, world.xy / 512.0).rgb;
    // Mown stripes, and a light rim where the grass bends over the edge.
    green *= 0.95 + 0.07 * step(0.5, fract((world.x + world.y * 0.35) / 260.0));
    green = mix(green, vec3(0.72, 0.9, 0.36), 0.55 * smoothstep(0.02, 0.3, here) + 0.4 * gone(at - vec2(0.0, one.y * 9.0)) * (1.0 - here));
    vec4 below = mix(vec4(0.25, 0.12, 0.05, 0.28 * shaded), vec4(0.16, 0.4, 0.14, 1.0), wall);
    pixel = mix(below, vec4(green, 1.0), grows) * tint;
}
