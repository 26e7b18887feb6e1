# Sprites that show only inside sprite masks.
shader Sprite Inside
queue 3000
tag RenderType Transparent
color _Color white
texture _MainTex white

pass
blend alpha 1-alpha
depthwrite off
cull none
stencil 128 equal

fragment
void main() { pixel = _Color * texture(_MainTex, uv.xy) * tint; }
