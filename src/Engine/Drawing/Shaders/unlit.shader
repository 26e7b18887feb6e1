# Colour times picture, whatever the light is.
shader Unlit
queue 2000
tag RenderType Opaque
color _Color white
texture _MainTex white

fragment
void main() { pixel = fogged(_Color * texture(_MainTex, uv.xy) * tint); }
