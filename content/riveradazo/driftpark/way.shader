# The way that a car will take: arrows that run along it, over everything that stands there.
shader Way
queue 3000

pass
blend alpha 1-alpha
depthwrite off
depthtest always
cull none

fragment
void main()
{
    float arrow = fract(uv.x * 0.55 + abs(uv.y - 0.5) * 0.9 - time.x * 1.6);
    pixel = tint;
    pixel.a *= smoothstep(0.0, 0.06, arrow) * (1.0 - smoothstep(0.56, 0.62, arrow)) * smoothstep(0.0, 0.08, uv.y) * smoothstep(0.0, 0.08, 1.0 - uv.y);
}
