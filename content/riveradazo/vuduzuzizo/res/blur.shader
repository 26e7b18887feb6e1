# Blurs a picture upright, then sideways.
shader Puzzle Blur
queue 3000
texture _MainTex white
float _BlurSize 1

shared
vec4 blurred(vec2 way)
{
    vec2 far = way * _BlurSize / vec2(textureSize(_MainTex, 0));
    return texture(_MainTex, uv.xy) * 0.4026 + (texture(_MainTex, uv.xy + far) + texture(_MainTex, uv.xy - far)) * 0.2442
        + (texture(_MainTex, uv.xy + far * 2) + texture(_MainTex, uv.xy - far * 2)) * 0.0545;
}

pass
depthwrite off
fragment
void main() { pixel = blurred(vec2(0, 1)); }

pass
depthwrite off
fragment
void main() { pixel = blurred(vec2(1, 0)); }
