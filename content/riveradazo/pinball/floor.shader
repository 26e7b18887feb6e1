# The ground on both sides of the plate, with arrows that point to the other's goal. _Clip as for the walls.
shader PinBall/Floor
queue 2000
tag RenderType Opaque
color _Color #8fd0f8
color _Rival #fab3a6
float _Clip 0
float _Length 3.6

fragment
void main()
{
    bool own = world.z < _Clip * _Length;
    float arrow = world.z + (own ? 0.45 : -0.45) * abs(world.x);
    float band = smoothstep(0.48, 0.5, abs(fract(arrow / 2.4) - 0.5) * 2);
    pixel = vec4((own ? _Color : _Rival).rgb * mix(0.93, 1.0, band), 1);
}
