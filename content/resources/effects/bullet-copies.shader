# Many bullets: a bright heart that fades towards the edge it turns away. _InstanceData has three vectors a copy: its matrix.
shader RiveraDazo/ruvezuzezir/Bullet_AlphaBlend_Instanced
queue 3000
tag RenderType Transparent
color _Color white
texture _MainTex white
vectors _InstanceData 510

pass
blend alpha 1-alpha
depthwrite off
cull none

vertex
void main()
{
    show();
    int own = gl_InstanceID * 3;
    vec4 p = vec4(position, 1);
    world = vec3(dot(_InstanceData[own], p), dot(_InstanceData[own + 1], p), dot(_InstanceData[own + 2], p));
    facing = vec3(dot(_InstanceData[own].xyz, normal), dot(_InstanceData[own + 1].xyz, normal), dot(_InstanceData[own + 2].xyz, normal));
    gl_Position = toClip * vec4(world, 1);
}

fragment
void main()
{
    vec4 c = _Color * texture(_MainTex, uv.xy * _MainTex_ST.xy + _MainTex_ST.zw) * tint;
    float towards = abs(dot(normalize(facing), towardsEye()));
    pixel = vec4(mix(c.rgb, vec3(1), smoothstep(0.6, 1.0, towards) * 0.8), c.a * smoothstep(0.0, 0.6, towards));
}
