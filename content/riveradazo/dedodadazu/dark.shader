# Darkness with a window, a box wide. Its middle is given in shares of the whole.
shader DedoDaDazu/Dark
queue 3000
tag RenderType Transparent
float _RectPosX 0.5
float _RectPosY 0.5

pass
blend alpha 1-alpha
depthwrite off
cull none

fragment
void main()
{
    // In metres.
    vec2 away = abs(uv.xy - vec2(_RectPosX, _RectPosY)) * vec2(21.43, 25.3) - 0.42;
    float beyond = length(max(away, 0.0)) - 0.14;
    pixel = vec4(0.1, 0.07, 0.2, 0.72 * smoothstep(0.0, 0.05, beyond));
}
