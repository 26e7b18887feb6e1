# Texts that bend with the road.
shader SwordCutRun/Sign
queue 3000
tag RenderType Transparent
color _Color white
texture _MainTex white

pass
blend alpha 1-alpha
depthwrite off
cull none
vertex
uniform float _BendOffset;
uniform float _BendSize;

void main()
{
    show();
    float far = max(dot(world - eye.xyz, gaze.xyz) - _BendOffset, 0.0) * 0.01;
    gl_Position = toClip * vec4(world - vec3(0, far * far * _BendSize, 0), 1);
}

fragment
void main() { pixel = _Color * texture(_MainTex, uv.xy) * tint; }
