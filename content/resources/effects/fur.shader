# Fur: the body is drawn many times, each copy a little further out, and only where a hair reaches so far. _FurCount says how
# many copies there are; a FurCtrl chooses it between the other two.
shader Fur
queue 2450
tag RenderType Opaque
color _Color white
color _TipColor white
texture _MainTex white
float _FurCount 20
float _FurCountMin 6
float _FurCountMax 30
float _FurLength 0.18
float _FurDensity 26
float _FurDroop 0.35

pass
vertex
void main()
{
    show();
    float outward = (gl_InstanceID + 1) / max(_FurCount, 1);
    uv3 = vec4(position, outward);
    world += (normalize(facing) - vec3(0, _FurDroop * outward, 0)) * outward * _FurLength;
    gl_Position = toClip * vec4(world, 1);
}

fragment
void main()
{
    // Turned, so that no rows show.
    vec3 at = mat3(0.36, 0.48, -0.8, -0.8, 0.6, 0, 0.48, 0.64, 0.6) * uv3.xyz * _FurDensity, cell = floor(at);
    vec3 chance = fract(sin(vec3(dot(cell, vec3(12.99, 78.23, 37.72)), dot(cell, vec3(39.35, 11.13, 83.16)), dot(cell, vec3(73.16, 52.24, 9.15)))) * 43758.55);
    vec3 within = at - cell - 0.3 - 0.4 * chance;
    float reach = 0.45 + 0.55 * chance.x;
    // The first copy is the skin; hairs grow thinner towards their tips.
    if (uv3.w > 1 / _FurCount + 0.001 && length(within) > 0.72 * (1 - uv3.w / reach)) discard;
    vec4 c = mix(_Color, _TipColor, uv3.w) * texture(_MainTex, uv.xy * _MainTex_ST.xy + _MainTex_ST.zw) * tint;
    vec3 n = normalize(facing);
    float sun = clamp((dot(n, sunDirection.xyz) + 0.35) / 1.35, 0, 1) * sunlit(n);
    vec3 light = mix(groundLight.rgb, skyLight.rgb, n.y * 0.5 + 0.5) + sunColor.rgb * sun + lampLight(n);
    // Little light comes down between the hairs.
    pixel = fogged(vec4(c.rgb * light * mix(0.75, 1.25, uv3.w), 1));
}
