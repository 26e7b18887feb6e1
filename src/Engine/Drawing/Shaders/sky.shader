# A pale gradient: ground colour below, a bright horizon, sky colour above.
shader Sky
queue 2400
tag RenderType Background
color _SkyTint #86bdea
color _GroundColor #dfe3d8
float _Exposure 1
float _AtmosphereThickness 1
float _UP 1
float _DOWN 1
float _Rotation 0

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
    float up = normalize(world).y;
    vec3 horizon = mix(_SkyTint.rgb, vec3(1), 0.72 * clamp(_AtmosphereThickness, 0, 1.2) / 1.2);
    vec3 c = up > 0 ? mix(horizon, _SkyTint.rgb, 1.0 - exp(-up * _UP * 3.5)) : mix(horizon, _GroundColor.rgb, 1.0 - exp(up * _DOWN * 6.0));
    pixel = vec4(c * _Exposure, 1);
}
