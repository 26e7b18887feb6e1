# What rises out of pale depths: fog by height, and the usual fog by distance.
shader Depths
queue 2000
tag RenderType Opaque
color _Color white
float _HeightFogStart -47.5
float _HeightFogEnd 20

fragment
void main()
{
    vec3 n = normalize(facing);
    float sun = clamp((dot(n, sunDirection.xyz) + 0.25) / 1.25, 0, 1);
    vec3 c = _Color.rgb * tint.rgb * (softLight(n) + sunColor.rgb * sun);
    float clear = clamp((world.y - _HeightFogStart) / (_HeightFogEnd - _HeightFogStart), 0.0, 1.0);
    pixel = fogged(vec4(mix(fogColor.rgb, c, clear), 1));
}
