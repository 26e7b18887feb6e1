# One flat colour, on a thing grown by a share.
shader Archers/Glow Color
queue 3000
color _Color red
float _Scale 1

pass
depthwrite off
cull none

vertex
void main()
{
    show();
    world = placed(position * _Scale);
    gl_Position = toClip * vec4(world, 1);
}

fragment
void main() { pixel = _Color; }
