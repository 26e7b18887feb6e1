# A text with a round line around each character. Each corner brings the part of the font's picture that its character has.
shader Outlined Text
queue 3000
tag RenderType Transparent
color _Color white
texture _MainTex white
color _OutlineColor white
float _OutlineWidth 0
vector _OutlineOffset 0 0 0 0
color _ShadowOutlineColor white
float _ShadowOutlineWidth 0
float _Stencil 0
float _StencilComp 8
float _StencilOp 0
float _StencilReadMask 255
float _StencilWriteMask 255
float _ColorMask 15

pass
blend alpha 1-alpha
depthwrite off
cull none

vertex
// Nobody lights a text, so the place on the canvas travels where a surface has its direction.
void main() { show(); facing = position; }

fragment
float ink(vec2 at)
{
    vec2 inside = step(uv1.xy, at) * step(at, uv2.xy);
    return texture(_MainTex, at).a * inside.x * inside.y;
}

void main()
{
    // How much of the picture lies in a unit of the text, also when that is turned.
    vec2 right = dFdx(facing.xy), up = dFdy(facing.xy), uvRight = dFdx(uv.xy), uvUp = dFdy(uv.xy);
    vec2 unit = vec2(abs(right.x) > abs(up.x) ? uvRight.x / right.x : uvUp.x / up.x, abs(right.y) > abs(up.y) ? uvRight.y / right.y : uvUp.y / up.y);
    bool isShadow = uv3.x < -0.5;
    vec4 line = isShadow ? _ShadowOutlineColor : _OutlineColor;
    vec2 reach = unit * (isShadow ? _ShadowOutlineWidth : _OutlineWidth);
    float own = ink(uv.xy), around = own;
    for (int i = 0; i < 16; i++)
    {
        float turn = float(i) * 0.3927;
        vec2 way = vec2(cos(turn), sin(turn)) * reach;
        around = max(around, max(ink(uv.xy + way), ink(uv.xy + way * 0.55)));
    }
    vec4 c = tint * _Color;
    pixel = vec4(mix(line.rgb, c.rgb, own), mix(around * line.a * c.a, c.a, own));
}
