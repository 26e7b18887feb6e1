# The inside of the hole: the lower half of a ball, bright at the edge and dark below, with sparks that lie deeper than the ground and so pass by more slowly.
shader AttackHole/Depths
queue 2000
tag RenderType Opaque
color _Color #2a1458
color _Rim #7c4fe0
color _Spark #ffe08a
texture _MainTex white

pass
cull none
vertex
void main()
{
    show();
    uv3 = vec4(position, 0);
}

fragment
float sparks(vec2 at, float size)
{
    vec2 cell = floor(at), f = fract(at) - 0.5;
    vec2 chance = fract(sin(vec2(dot(cell, vec2(12.99, 78.23)), dot(cell, vec2(39.35, 11.14)))) * 43758.55);
    return smoothstep(size, size * 0.4, length(f - (chance - 0.5) * 0.6)) * step(0.45, chance.x) * (0.6 + 0.4 * sin(time.x * 3.0 + chance.y * 40.0));
}

void main()
{
    if (uv3.y > 0.0) discard;
    float deep = clamp(-uv3.y / 0.07, 0.0, 1.0);
    vec2 at = uv3.xz * 100.0 * _MainTex_ST.xy + _MainTex_ST.zw;
    vec3 c = mix(_Rim.rgb, _Color.rgb, sqrt(deep));
    c += _Spark.rgb * (sparks(at * 3.0, 0.16) + sparks(at * 5.0 + 7.3, 0.12) * 0.6) * deep;
    pixel = vec4(c, 1);
}
