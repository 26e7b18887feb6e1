# Smooths the edges of a finished picture: where neighbours differ, it blends along the edge.
shader Effects/Edges
queue 3000
texture _MainTex white
float _Sharpness 4
float _Threshold 0.2

pass
depthwrite off
cull none

fragment
float light(vec3 c) { return dot(c, vec3(0.299, 0.587, 0.114)); }

void main()
{
    // A small window has fewer pixels than the picture that comes in.
    vec2 step = max(size.zw, 1 / vec2(textureSize(_MainTex, 0)));
    vec4 c = texture(_MainTex, uv.xy);
    float here = light(c.rgb);
    float a = light(texture(_MainTex, uv.xy + step * vec2(-0.5, 0.5)).rgb), b = light(texture(_MainTex, uv.xy + step * vec2(0.5, 0.5)).rgb);
    float d = light(texture(_MainTex, uv.xy + step * vec2(-0.5, -0.5)).rgb), e = light(texture(_MainTex, uv.xy + step * vec2(0.5, -0.5)).rgb);
    float low = min(here, min(min(a, b), min(d, e))), high = max(here, max(max(a, b), max(d, e)));
    pixel = c;
    if (high - low < max(0.03, high * _Threshold)) return;
    vec2 along = vec2((d + e) - (a + b), (a + d) - (b + e));
    along /= max(max(abs(along.x), abs(along.y)), 1e-4);
    vec2 narrow = along * step * 0.5, wide = along * step * 8 / max(_Sharpness, 1);
    vec3 two = (texture(_MainTex, uv.xy - narrow).rgb + texture(_MainTex, uv.xy + narrow).rgb) / 2;
    vec3 four = two / 2 + (texture(_MainTex, uv.xy - wide).rgb + texture(_MainTex, uv.xy + wide).rgb) / 4;
    float mixed = light(four);
    pixel.rgb = mixed < low || mixed > high ? two : four;
}
