# Blurs a picture along one direction.
shader Archers/Glow Blur
queue 3000
texture _MainTex white
float _SamplingIteration 3
float _Width 3
float _Strength 1

pass
depthwrite off

fragment
uniform vec4 _Dir;
void main()
{
    vec2 far = _Dir.xy * _Width * 0.5 / vec2(textureSize(_MainTex, 0));
    vec4 sum = texture(_MainTex, uv.xy) * 0.4026 + (texture(_MainTex, uv.xy + far) + texture(_MainTex, uv.xy - far)) * 0.2442
        + (texture(_MainTex, uv.xy + far * 2) + texture(_MainTex, uv.xy - far * 2)) * 0.0545;
    // The strength is that of all blurs together, and each has two directions.
    pixel = sum * pow(max(_Strength, 0.001), 0.5 / max(_SamplingIteration, 1));
}
