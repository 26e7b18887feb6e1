# A figure that takes shape out of the air: _ClipSize 1 is nothing, 0 all of it. _BaseCol colours it while it is hurt.
shader Run/Boss
queue 2450
tag RenderType Opaque
float _ClipSize 0
color _BaseCol white
float _Outline 0.06

pass
cull front

vertex
void main()
{
    show();
    world += facing / max(length(facing), 0.001) * (_Outline * color.a);
    gl_Position = toClip * vec4(world, 1);
}

fragment
void main()
{
    if (tint.a < 0.1 || grain(world * 1.4) < _ClipSize * 1.02) discard;
    pixel = fogged(vec4(mix(vec3(0.1, 0.08, 0.19), tint.rgb * _BaseCol.rgb, 0.22), 1));
}

pass

fragment
void main()
{
    float left = grain(world * 1.4) - _ClipSize * 1.02;
    if (left < 0) discard;
    vec3 n = normalize(gl_FrontFacing ? facing : -facing);
    float sun = smoothstep(-0.25, 0.55, dot(n, sunDirection.xyz)) * sunlit(n);
    vec3 c = tint.rgb * _BaseCol.rgb;
    vec3 lit = c * (softLight(n) + sunColor.rgb * sun);
    if (_ClipSize > 0) lit = mix(lit, vec3(0.5, 0.95, 1), smoothstep(0.12, 0.02, left));
    pixel = fogged(vec4(lit, 1));
}
