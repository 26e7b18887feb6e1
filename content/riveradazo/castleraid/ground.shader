# A surface that repeats its tile over the world, 256 pixels wide.
shader CastleRaid/Ground
queue 3000
tag RenderType Transparent
texture _MainTex white
texture _Tile white

pass
blend alpha 1-alpha
depthwrite off
cull none

fragment
void main() { pixel = texture(_Tile, world.xy / 256.0) * tint; }
