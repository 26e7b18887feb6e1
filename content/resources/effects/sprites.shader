# The sprites of the map. What each looks like travels in the entries of its matrix that a flat thing leaves free.
shader Custom/SpriteInstanced
queue 3000
tag RenderType Transparent
instances raw
texture _MainTex white

shared
// Where its piece of the picture begins, and how large that is.
flat varying vec4 piece;

pass
blend alpha 1-alpha
depthwrite off
cull none

vertex
vec2 halves(uint word, int bits) { return vec2(word >> bits, word & ((1u << bits) - 1u)) / float((1u << bits) - 1u); }

void main()
{
    uint paint = column0.w, look = column1.w, tiles = column2.w, moves = column3.w;
    piece = vec4(halves(column2.z, 16), halves(look & 0x0FFFFFFFu, 14));
    vec4 speed = vec4(moves >> 24, (moves >> 16) & 255u, (moves >> 8) & 255u, moves & 255u) / 12.7;

    vec2 at = coordinates.xy;
    if ((look & 0x20000000u) != 0u) at.x = 1 - at.x;
    if ((look & 0x10000000u) != 0u) at.y = 1 - at.y;
    if ((look >> 30) == 1u) at *= vec2(tiles >> 15, tiles & 0x7FFFu) / 100;
    uv = vec4(at + speed.xy * time.x, speed.xy);

    vec3 right = uintBitsToFloat(column0.xyz), up = uintBitsToFloat(column1.xyz), start = uintBitsToFloat(column3.xyz);
    // The wind takes the top; neighbours sway one after the other.
    right = right * (position.x + position.y * speed.z * 0.04 * sin(time.x * 1.7 + start.x * 0.6 + start.z * 0.4));
    world = right + up * position.y + start;
    tint = vec4(paint >> 24, (paint >> 16) & 255u, (paint >> 8) & 255u, paint & 255u) / 255;
    if (speed.w > 0) tint.a *= 0.6 + 0.4 * sin(time.x * speed.w * 6.2832);
    gl_Position = toClip * vec4(world, 1);
    for (int i = 0; i < 4; i++) gl_ClipDistance[i] = dot(sides[i], vec4(world, 1));
}

fragment
void main()
{
    // Pieces repeat by themselves; their neighbours in the picture must not show at the edges.
    vec2 inside = uv.zw == vec2(0) && all(lessThanEqual(uv.xy, vec2(1))) ? uv.xy : fract(uv.xy), edge = 0.5 / (piece.zw * vec2(textureSize(_MainTex, 0)));
    vec4 c = textureGrad(_MainTex, piece.xy + clamp(inside, edge, 1 - edge) * piece.zw, dFdx(uv.xy) * piece.zw, dFdy(uv.xy) * piece.zw) * tint;
    pixel = fogged(c);
}
