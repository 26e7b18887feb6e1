# Towers and their archers: lit like everything else, with a hole through which one sees the player behind them.
shader BrickTower/Tower
queue 2000
tag RenderType Opaque
color _Color white

fragment
uniform vec4 _BehindTower; // the middle of the player; w: how wide the hole is, in metres at his place
void main()
{
    vec3 c = (_Color * tint).rgb;
    if (_BehindTower.w > 0)
    {
        vec3 sight = _BehindTower.xyz - eye.xyz, here = world - eye.xyz;
        float far = length(sight), deep = dot(here, sight / far);
        float off = length(here - sight / far * deep) * far / deep;
        if (deep < far - 0.25 && off < _BehindTower.w) discard;
        if (deep < far - 0.25 && off < _BehindTower.w + 0.07) c = vec3(1);
    }
    vec3 n = normalize(gl_FrontFacing ? facing : -facing);
    float sun = clamp((dot(n, sunDirection.xyz) + 0.25) / 1.25, 0, 1) * sunlit(n);
    float rim = pow(1 - clamp(dot(n, towardsEye()), 0.0, 1.0), 3) * 0.12;
    pixel = fogged(vec4(c * (softLight(n) + sunColor.rgb * sun + lampLight(n)) + rim * skyLight.rgb, 1));
}
