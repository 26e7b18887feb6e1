# The dark over the whole picture. It wipes out how near everything was, so that whoever is drawn after it stands in the open,
# also behind others.
shader Stage Dark
queue 3000
tag RenderType Transparent
texture _MainTex white

pass
blend alpha 1-alpha
depthtest always
depthwrite on
cull none

vertex
void main()
{
    show();
    gl_Position = vec4(uv.xy * 2 - 1, 0.99999, 1);
}

fragment
void main() { pixel = texture(_MainTex, uv.xy) * tint; }
