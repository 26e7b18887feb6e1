# A line around chosen shapes: the shapes, the shapes widened, and the picture with what the wide ones have more.
shader Outline
queue 3000

pass
name Shape
depthwrite off
depthtest always
cull none
fragment
void main() { pixel = vec4(1); }

pass
name Widen
depthwrite off
fragment
uniform sampler2D _ExpandOrginTex;
uniform float _OutlineKernelSize, _OutlineSize;
void main()
{
    vec2 d = _OutlineSize / max(_OutlineKernelSize, 1) / vec2(textureSize(_ExpandOrginTex, 0));
    int reach = int(max(_OutlineKernelSize, 1));
    float most = 0;
    for (int y = -reach; y <= reach; y++)
        for (int x = -reach; x <= reach; x++)
            if (x * x + y * y <= reach * reach + 1) most = max(most, texture(_ExpandOrginTex, uv.xy + vec2(x, y) * d).r);
    pixel = vec4(most);
}

pass
name Compose
depthwrite off
fragment
uniform sampler2D _ExpandOrginTex, _ExpandTex, _SrcTex;
uniform vec4 _OutlineColor;
void main()
{
    float rim = clamp(texture(_ExpandTex, uv.xy).r - texture(_ExpandOrginTex, uv.xy).r, 0.0, 1.0);
    vec4 c = texture(_SrcTex, uv.xy);
    pixel = vec4(mix(c.rgb, _OutlineColor.rgb, rim * _OutlineColor.a), c.a);
}
