# One colour above, one below, and between them that of the fog, so that what is far away melts into it. Clouds drift over it.
shader Run Sky
queue 2400
tag RenderType Background
color _UP #4db9f2
color _DOWN #bfe9f7
color _SkyTint #4db9f2
color _GroundColor #bfe9f7
float _AtmosphereThickness 0
float _Exposure 1

pass
depthwrite off
depthtest lessequal
cull none

vertex
void main()
{
    world = gaze.xyz + skyRight.xyz * position.x + skyUp.xyz * position.y;
    gl_Position = vec4(position.xy, 1, 1);
}

fragment
void main()
{
    vec3 way = normalize(world);
    // The thicker the air, the more of its own colours is seen.
    float air = clamp(_AtmosphereThickness, 0.0, 1.0);
    vec3 above = mix(_UP.rgb, _SkyTint.rgb, air), below = mix(_DOWN.rgb, _GroundColor.rgb, air);
    vec3 c = way.y > 0 ? mix(fogColor.rgb, above, 1.0 - exp(-way.y * 5.0)) : mix(fogColor.rgb, below, 1.0 - exp(way.y * 3.0));
    vec3 p = vec3(way.x * 5.0, way.y * 16.0, way.z * 5.0) + vec3(time.x * 0.02, 0, 0);
    float cloud = grain(p) * 0.6 + grain(p * 2.3) * 0.28 + grain(p * 5.1) * 0.12;
    c = mix(c, vec3(1), smoothstep(0.52, 0.72, cloud) * 0.75 * smoothstep(0.02, 0.14, abs(way.y)));
    pixel = vec4(c * _Exposure, 1);
}
