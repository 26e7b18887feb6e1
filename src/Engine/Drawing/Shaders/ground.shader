# A pale floor with a fine grid, one line a metre and a stronger one every five, that fades into the distance.
shader Ground
queue 2000
tag RenderType Opaque
color _Color #eff2ea
color _LineColor #d5dbd0
texture _MainTex white
float _Step 1

fragment
float grid(vec2 at, float step, float width)
{
    vec2 near = abs(fract(at / step - 0.5) - 0.5) * step, soft = fwidth(at);
    vec2 line = 1.0 - smoothstep(vec2(width), vec2(width) + soft * 1.5, near);
    // Where lines come closer than pixels, their even tone is left.
    return max(line.x, line.y) * clamp(1.0 - max(soft.x, soft.y) / step * 2.0, 0.0, 1.0);
}

void main()
{
    vec4 c = _Color * texture(_MainTex, uv.xy * _MainTex_ST.xy + _MainTex_ST.zw) * tint;
    vec3 n = normalize(facing);
    float lines = max(grid(world.xz, _Step, 0.012 * _Step) * 0.55, grid(world.xz, _Step * 5.0, 0.02 * _Step));
    vec3 base = mix(c.rgb, _LineColor.rgb, lines);
    vec3 light = softLight(n) + sunColor.rgb * max(dot(n, sunDirection.xyz), 0.0) * sunlit(n) + lampLight(n);
    pixel = fogged(vec4(base * light, c.a));
}
