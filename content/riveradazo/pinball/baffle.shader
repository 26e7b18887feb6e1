# Blue on the player's side of the plate, red beyond. _Clip counts in lengths from the middle to a goal line.
shader PinBall/Baffle
queue 2000
tag RenderType Opaque
color _Color #3f8fe8
color _Rival #e8574a
float _Clip 0
float _Length 3.6

fragment
void main()
{
    float light = 0.78 + 0.22 * normalize(facing).y;
    pixel = vec4((world.z < _Clip * _Length ? _Color : _Rival).rgb * light, 1);
}
