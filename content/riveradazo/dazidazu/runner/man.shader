# The runner: clear light and a dark line, whose width his size sets. Where a point of the mesh is not opaque it takes the material's colour.
shader Size Runner
queue 2450
tag RenderType Opaque
color _Color red
float _OutlineWidth 0.3
color _OutlineColor #2b2440

pass
cull front

vertex
void main()
{
    show();
    world += facing / max(length(facing), 0.001) * (_OutlineWidth * 0.045);
    gl_Position = toClip * vec4(world, 1);
}

fragment
void main() { pixel = fogged(_OutlineColor); }

pass

fragment
void main()
{
    vec3 c = mix(_Color.rgb, tint.rgb, step(0.5, tint.a));
    vec3 n = normalize(facing);
    float sun = smoothstep(-0.3, 0.6, dot(n, sunDirection.xyz)) * sunlit(n);
    vec3 light = mix(groundLight.rgb, skyLight.rgb, n.y * 0.5 + 0.5) + sunColor.rgb * sun;
    float away = 1 - clamp(dot(n, towardsEye()), 0.0, 1.0);
    pixel = fogged(vec4(c * light + smoothstep(0.6, 0.95, away) * 0.18 * skyLight.rgb, 1));
}
