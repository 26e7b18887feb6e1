# The hole's edge, seen through whatever stands on it.
shader AttackHole/TooLarge
queue 3000
tag RenderType Transparent
color _Color #f14d4c

pass
depthtest always
depthwrite off

fragment
void main()
{
    pixel = _Color;
}
