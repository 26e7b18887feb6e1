# Draws the sun's view of things: only their depth counts.
shader Shadow Map
queue 2000

pass
cull none
colors off
depthoffset 2

fragment
void main() { pixel = vec4(1); }
