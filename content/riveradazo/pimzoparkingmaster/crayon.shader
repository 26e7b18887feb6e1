# A wax line: its colour is full, its edges are a little rough.
shader Crayon
queue 2400
color _Color white

pass
cull none

fragment
void main() { pixel = fogged(_Color); }
