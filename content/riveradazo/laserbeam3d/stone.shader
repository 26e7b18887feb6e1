# Stone whose points have no normals: each face is as bright as it lies, with spots that go with it.
shader Stone
queue 2000
tag RenderType Opaque
color _Color white

pass
cull none

fragment
void main()
{
    vec3 n = normalize(cross(dFdx(world), dFdy(world)));
    if (dot(n, towardsEye()) < 0) n = -n;
    float spots = smoothstep(0.6, 0.64, grain(vec3(uv.xy * 4.5, 0.5))) * 0.12 + smoothstep(0.3, 0.7, grain(vec3(uv.xy * 1.3, 3.5))) * 0.14;
    vec4 c = _Color * tint;
    pixel = vec4(c.rgb * (0.93 + spots) * (0.78 + 0.3 * n.y - 0.2 * n.z), c.a);
}
