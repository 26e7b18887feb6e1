# Mountains behind everything, in one colour that pales towards their feet.
shader SwordCutRun/Far
queue 2000
tag RenderType Opaque
color _Color white
color _Foot white
float _Height 30

pass
vertex
void main()
{
    show();
    uv3 = vec4(position, 0);
}

fragment
void main() { pixel = vec4(mix(_Foot.rgb, _Color.rgb, clamp(uv3.y / _Height, 0.0, 1.0)), 1); }
