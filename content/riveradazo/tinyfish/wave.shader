# Bends the whole picture in a ring around the finger.
shader Touch Wave
queue 3000
texture _MainTex white
float _distanceFactor 60
float _timeFactor -30
float _totalFactor 1
float _waveWidth 0.3
float _curWaveDis 0
vector _startPos 0.5 0.5 0 0

pass
depthwrite off
cull none

fragment
void main()
{
    vec2 size = vec2(textureSize(_MainTex, 0)), way = (_startPos.xy - uv.xy) * vec2(size.x / size.y, 1);
    float far = length(way);
    float wave = sin(far * _distanceFactor + time.x * _timeFactor) * _totalFactor * 0.01;
    float share = clamp(_waveWidth - abs(_curWaveDis - far), 0.0, 1.0) * clamp(1 - _curWaveDis * 2, 0.0, 1.0);
    // Calm under the finger, where the knob is.
    share *= smoothstep(0.0, 0.05, _curWaveDis);
    pixel = texture(_MainTex, uv.xy + way / max(far, 1e-4) * wave * share);
}
