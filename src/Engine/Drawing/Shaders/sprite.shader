# Sprites, lines, particles and texts in the world: picture times colours, both sides, no light.
shader Sprite
queue 3000
tag RenderType Transparent
color _Color white
texture _MainTex white

pass
blend alpha 1-alpha
depthwrite off
cull none

fragment
void main() { pixel = _Color * texture(_MainTex, uv.xy) * tint; }
