# A cat's fur: its picture, or that in grey once a game is lost.
shader FallingUnblock/Cat
queue 3000
tag RenderType Transparent
color _Color white
texture _MainTex white
float _IsGray 0

pass
blend alpha 1-alpha
depthwrite off

fragment
void main()
{
    pixel = _Color * texture(_MainTex, uv.xy) * tint;
    pixel.rgb = mix(pixel.rgb, vec3(dot(pixel.rgb, vec3(0.3, 0.59, 0.11))), _IsGray);
}
