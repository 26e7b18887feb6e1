# Two rings that grow out of a tap and fade.
shader Tap Ripple
queue 3000
tag RenderType Transparent
color _Color white
texture _MainTex white
float _StartTime 0
float _AnimationTime 0.7
float _StartWidth 0.15

pass
blend alpha 1-alpha
depthwrite off
cull none

fragment
void main()
{
    float age = clamp((time.x - _StartTime) / _AnimationTime + _StartWidth, 0.0, 1.0);
    float far = length(uv.xy - 0.5) * 2, width = 0.09 * (1 - age * 0.7);
    float ring = smoothstep(width, 0.0, abs(far - age * 0.9)) + 0.6 * smoothstep(width, 0.0, abs(far - age * 0.55));
    pixel = vec4(1, 1, 1, clamp(ring, 0.0, 1.0) * (1 - age) * 1.2) * _Color * tint;
}
