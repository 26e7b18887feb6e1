# Towers and their archers: lit like everything else, but thin as gauze where the player is behind them.
shader BrickTower/Tower
queue 2000
tag RenderType Opaque
color _Color white

fragment
uniform vec4 _BehindTower; // the middle of the player; w: how far around him it is thin, in metres at his place
void main()
{
    if (_BehindTower.w > 0)
    {
        vec3 sight = _BehindTower.xyz - eye.xyz, here = world - eye.xyz;
        float far = length(sight), deep = dot(here, sight / far);
        float off = length(here - sight / far * deep) * far / deep;
        // Of sixteen pixels in a square so many are left out, far from each other.
        ivec2 at = ivec2(gl_FragCoord.xy) & 3;
        int order = int[](0, 8, 2, 10, 12, 4, 14, 6, 3, 11, 1, 9, 15, 7, 13, 5)[at.y * 4 + at.x];
        if (deep < far - 0.25 && order < 11.5 * smoothstep(1.0, 0.6, off / _BehindTower.w)) discard;
    }
    vec3 c = (_Color * tint).rgb, n = normalize(gl_FrontFacing ? facing : -facing);
    float sun = clamp((dot(n, sunDirection.xyz) + 0.25) / 1.25, 0, 1) * sunlit(n);
    float rim = pow(1 - clamp(dot(n, towardsEye()), 0.0, 1.0), 3) * 0.12;
    pixel = fogged(vec4(c * (softLight(n) + sunColor.rgb * sun + lampLight(n)) + rim * skyLight.rgb, 1));
}
