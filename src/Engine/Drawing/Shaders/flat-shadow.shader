# Lays a mesh flat on the ground as its own shadow: the last material of a figure. Where shadows overlap they do not darken
# twice, since each pixel is marked in the highest stencil bit, which interface masks reach last.
shader Flat Shadow
queue 2440
tag RenderType Transparent
color _Shadow_Color #00000066
float _GroundY 0
float _Shadow_Rotated 60
float _Shadow_Length 0.45
float _Stencil 128
float _StencilComp 6
float _StencilOp 2
float _StencilReadMask 128
float _StencilWriteMask 128

pass
blend alpha 1-alpha
depthwrite off
depthoffset -2
cull none

vertex
void main()
{
    show();
    float turn = radians(_Shadow_Rotated);
    world.xz += vec2(sin(turn), cos(turn)) * max(world.y - _GroundY, 0) * _Shadow_Length;
    world.y = _GroundY;
    gl_Position = toClip * vec4(world, 1);
}

fragment
void main() { pixel = _Shadow_Color; }
