# The part of a fan on the ground that a guard can see. Each ray tells how far it comes.
shader RirizidOriduv/Sight
queue 2950
tag RenderType Transparent
color _Color white
float _SightAngle 60
# 1 while he looks at one who lies on the ground: that is no danger to the player.
float _Fallen 0

pass
blend alpha 1-alpha
depthwrite off
cull none

vertex
void main()
{
    show();
    uv = vec4(position.xz, 0, 0);
}

fragment
uniform float _SightDepthBuffer[256];

void main()
{
    float ray = (degrees(atan(-uv.y, uv.x)) / _SightAngle + 0.5) * 256.0, reach = length(uv.xy);
    if (ray < 0.0 || ray >= 256.0 || reach > 1.0) discard;
    float blocked = _SightDepthBuffer[int(ray)];
    if (blocked >= 0.0 && reach > blocked) discard;
    float rim = smoothstep(0.965, 0.985, blocked < 0.0 ? reach : reach / blocked);
    pixel = vec4(mix(_Color.rgb, vec3(1.0, 0.62, 0.1), _Fallen), mix(0.42 - 0.24 * reach, 0.7, rim));
}
