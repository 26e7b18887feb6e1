# The table under the board.
shader PinBall/Table
queue 1900
tag RenderType Opaque
color _Color #ffc861
color _Stripe #ffd27c

fragment
void main()
{
    float stripe = smoothstep(0.48, 0.52, abs(fract((world.x + world.z) / 3.2) - 0.5) * 2);
    pixel = vec4(mix(_Color.rgb, _Stripe.rgb, stripe), 1);
}
