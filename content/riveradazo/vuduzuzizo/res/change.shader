# A colour around a free circle; a mask can thin it out.
shader Puzzle Change
queue 3000
texture _MainTex white
texture _MaskTex white
color _Color black
float _Radius 1
vector _MaskTex_ST 1 1 0 0

pass
depthwrite off
fragment
void main()
{
    vec4 seen = texture(_MainTex, uv.xy);
    vec2 size = vec2(textureSize(_MainTex, 0));
    float covered = smoothstep(_Radius, _Radius + 0.01, length((uv.xy - 0.5) * size / size.y));
    covered *= texture(_MaskTex, uv.xy * _MaskTex_ST.xy + _MaskTex_ST.zw).r * _Color.a;
    pixel = vec4(mix(seen.rgb, _Color.rgb, covered), seen.a);
}
