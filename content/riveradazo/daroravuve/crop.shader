# Stalks that sway in the wind, darker towards the ground; patches of the field are riper than others.
shader DaroRavuve/Crop
queue 2000
tag RenderType Opaque
color _Color white
float _Sway 0.13

pass
vertex
// 1 once the time is up: what still stands dances.
uniform float _Dance;
// 1 while few are left: they wave to be seen.
uniform float _Few;

void main()
{
    show();
    float high = position.y * position.y;
    // A gust runs over the field, and each stalk trembles by itself.
    float gust = sin(time.x * 1.9 + world.x * 0.55 + world.z * 0.35), own = sin(time.x * 5.0 + world.x * 7.0 + world.z * 5.0);
    if (_Dance > 0.5) { gust = sin(time.x * 9.0 + floor(world.x * 2.0)) * 2.4; own = 0.0; }
    world += vec3(gust * 1.6 + own * 0.35, 0, gust * 0.5) * high * _Sway;
    if (_Few > 0.5) world.y += position.y * (0.5 + 0.5 * sin(time.x * 9.0));
    gl_Position = toClip * vec4(world, 1);
    uv3 = vec4(position, 0);
}

fragment
uniform float _Few;

void main()
{
    vec3 n = normalize(gl_FrontFacing ? facing : -facing);
    float ripe = grain(vec3(world.x * 0.4, 0, world.z * 0.4)), low = clamp(uv3.y / 0.5, 0.0, 1.0);
    vec3 c = _Color.rgb * tint.rgb * mix(vec3(0.94, 0.98, 0.8), vec3(1.06, 1.0, 0.96), ripe);
    if (_Few > 0.5) c = mix(c, vec3(1.0, 0.95, 0.6), 0.25 + 0.25 * sin(time.x * 9.0));
    float sun = clamp((dot(n, sunDirection.xyz) + 0.5) / 1.5, 0, 1) * sunlit(n);
    pixel = fogged(vec4(c * (softLight(n) + sunColor.rgb * sun) * mix(0.5, 1.08, low), 1));
}
