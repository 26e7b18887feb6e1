# The ground of the yard in faint cells, one a metre. Rows of bays have white lines, which fade as _BlendCoef grows to 1.
shader PimzoParkInc/Yard
queue 2000
tag RenderType Opaque
color _Color #b9a8e6
color _Line white
vector _Tiling 2 1 0 0
float _BlendCoef 0

fragment
void main()
{
    vec2 cell = floor(world.xz + 0.001);
    vec3 c = _Color.rgb * (1.0 - 0.045 * mod(cell.x + cell.y, 2.0));
    // Three bays a tile.
    float bay = abs(fract(uv.x * _Tiling.x * 3.0 + 0.5) - 0.5);
    float line = tint.r * (1.0 - smoothstep(0.035, 0.05, bay));
    c = mix(c, _Line.rgb, line * 0.75 * (1.0 - _BlendCoef));
    vec3 n = vec3(0.0, 1.0, 0.0);
    pixel = vec4(c * (softLight(n) + sunColor.rgb * sunDirection.y * sunlit(n)), 1.0);
}
