# Copies a picture as it is.
shader Copy
queue 3000
texture _MainTex white

pass
depthwrite off
cull none

fragment
void main() { pixel = texture(_MainTex, uv.xy); }
