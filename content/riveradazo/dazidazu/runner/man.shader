# The runner: clear light and a dark line, whose width his size sets. The opacity of the mesh says where the line is; what is
# white there takes the material's colour.
shader Size Runner
queue 2450
tag RenderType Opaque
color _Color red
float _OutlineWidth 0.8
color _OutlineColor #2b2440

pass
cull front

vertex
void main()
{
    show();
    world += facing / max(length(facing), 0.001) * (_OutlineWidth * 0.045 * tint.a);
    gl_Position = toClip * vec4(world, 1);
}

fragment
void main() { pixel = fogged(_OutlineColor); }

pass

fragment
void main()
{
    vec3 c = tint.a > 0.5 && min(tint.r, min(tint.g, tint.b)) > 0.995 ? _Color.rgb : tint.rgb;
    vec3 n = normalize(facing);
    float sun = smoothstep(-0.3, 0.6, dot(n, sunDirection.xyz)) * sunlit(n);
    vec3 light = mix(groundLight.rgb, skyLight.rgb, n.y * 0.5 + 0.5) + sunColor.rgb * sun;
    float away = 1 - clamp(dot(n, towardsEye()), 0.0, 1.0);
    pixel = fogged(vec4(c * light + smoothstep(0.6, 0.95, away) * 0.18 * skyLight.rgb, 1));
}
