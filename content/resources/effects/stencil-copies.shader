# Many flat pictures without light, which can mark or heed the stencil. _InstanceData has three vectors a copy: its matrix.
shader Game/Unlit_Tex_Stencil_Transparent_Instanced
queue 3000
tag RenderType Transparent
color _Color white
texture _MainTex white
float _Stencil 0
float _StencilComp 8
float _StencilOp 0
float _StencilReadMask 255
float _StencilWriteMask 255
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
    gl_Position = toClip * vec4(world, 1);
}

fragment
void main() { pixel = fogged(_Color * texture(_MainTex, uv.xy * _MainTex_ST.xy + _MainTex_ST.zw) * tint); }
