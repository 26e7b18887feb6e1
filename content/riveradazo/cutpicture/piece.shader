# A piece of the picture and its shadow on the plate.
shader CutPicture/Piece
queue 3000
tag RenderType Transparent
color _Color white
texture _MainTex white
float _isGray 0

pass
blend alpha 1-alpha
depthwrite off

vertex
void main()
{
    show();
    gl_Position = toClip * vec4(world + vec3(0.04, -0.07, 0), 1);
}

fragment
void main() { pixel = vec4(0.2, 0.16, 0.28, 0.3 * texture(_MainTex, uv.xy).a); }

pass
blend alpha 1-alpha
depthwrite off

fragment
void main()
{
    pixel = _Color * texture(_MainTex, uv.xy) * tint;
    pixel.rgb = mix(pixel.rgb, vec3(dot(pixel.rgb, vec3(0.3, 0.59, 0.11))), _isGray);
}
