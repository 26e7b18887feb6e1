# Chequered, like every line that one wants to reach, in the colour of who wants to. It flashes when the bar comes near.
shader PinBall/Goal
queue 2000
tag RenderType Opaque
color _Color #2f6fd0
float _Near 0

fragment
void main()
{
    vec2 cell = floor(vec2(world.x / 0.43, abs(world.z) / 0.36 - 8.4));
    vec3 c = mod(cell.x + cell.y, 2.0) > 0.5 ? _Color.rgb : vec3(1);
    pixel = vec4(mix(c, vec3(1.0, 0.85, 0.3), _Near * (0.5 + 0.5 * sin(time.x * 14.0)) * 0.8), 1);
}
