# The inside of a fruit that was cut through its middle: flesh, seeds, and a rind.
shader SwordCutRun/Flesh
queue 2000
tag RenderType Opaque
color _Color #ff5a4f
color _Rind #f3f7c9
color _Seed #3a1d16
float _Radius 0.5
# Seeds in a ring, or lines between segments.
float _Seeds 9
float _Lines 0

pass
vertex
uniform float _BendOffset;
uniform float _BendSize;

void main()
{
    show();
    float far = max(dot(world - eye.xyz, gaze.xyz) - _BendOffset, 0.0) * 0.01;
    gl_Position = toClip * vec4(world - vec3(0, far * far * _BendSize, 0), 1);
    uv3 = vec4(position, 0);
}

fragment
void main()
{
    vec2 at = uv3.yz / _Radius;
    float out_ = length(at), around = atan(at.y, at.x) / 6.2831853;
    vec3 c = mix(_Color.rgb, _Rind.rgb, smoothstep(0.82, 0.87, out_));
    if (_Seeds > 0.5)
    {
        float slot = fract(around * _Seeds) - 0.5;
        vec2 seed = vec2(slot * 6.2831853 * 0.55 / _Seeds, (out_ - 0.55) * 0.55);
        c = mix(_Seed.rgb, c, smoothstep(0.045, 0.06, length(seed)));
    }
    if (_Lines > 0.5)
    {
        float line = abs(fract(around * _Lines) - 0.5) * out_ * 6.2831853 / _Lines;
        c = mix(_Rind.rgb, c, smoothstep(0.02, 0.05, line));
    }
    vec3 n = normalize(gl_FrontFacing ? facing : -facing);
    pixel = fogged(vec4(c * (softLight(n) + sunColor.rgb * clamp((dot(n, sunDirection.xyz) + 0.6) / 1.6, 0, 1) + 0.15), 1));
}
