# Adds a picture to what is there.
shader Archers/Glow Add
queue 3000

pass
blend one one
depthwrite off

fragment
uniform sampler2D _AddTex;
void main() { pixel = vec4(texture(_AddTex, uv.xy).rgb, 0); }
