# Marks where a sprite mask has its picture, before any sprite is drawn. The tint's red is the alpha from which it counts.
shader Sprite Mask
queue 2400
tag RenderType Transparent
texture _MainTex white

pass
depthwrite off
depthtest always
cull none
colors off
stencil 128 always replace

fragment
void main()
{
    if (texture(_MainTex, uv.xy).a <= tint.r) discard;
    pixel = vec4(1);
}
