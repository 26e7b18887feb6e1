# Glow: finds bright places, shrinks them step by step, adds the steps up and lays them over the picture.
shader Effects/Bloom
queue 3000
texture _MainTex black
texture _BloomTex black
float _BlurAmount 0.5
color _BloomColor white
vector _BloomData 1 1 0 10000

pass
name find
depthwrite off
cull none

fragment
vec3 around(vec2 at)
{
    vec2 step = 0.5 / vec2(textureSize(_MainTex, 0));
    return (texture(_MainTex, at + step * vec2(-1, -1)).rgb + texture(_MainTex, at + step * vec2(1, -1)).rgb
        + texture(_MainTex, at + step * vec2(-1, 1)).rgb + texture(_MainTex, at + step * vec2(1, 1)).rgb) / 4;
}

void main()
{
    vec3 c = pow(around(uv.xy), vec3(2.2));
    float bright = max(c.r, max(c.g, c.b));
    float soft = clamp(bright - _BloomData.y, 0, _BloomData.z);
    soft = soft * soft * _BloomData.w;
    pixel = vec4(c * max(soft, bright - _BloomData.x) / max(bright, 1e-4), 1);
}

pass
name shrink
depthwrite off
cull none

fragment
void main()
{
    vec2 step = 1 / vec2(textureSize(_MainTex, 0));
    pixel = vec4((texture(_MainTex, uv.xy + step * vec2(-1, -1)).rgb + texture(_MainTex, uv.xy + step * vec2(1, -1)).rgb
        + texture(_MainTex, uv.xy + step * vec2(-1, 1)).rgb + texture(_MainTex, uv.xy + step * vec2(1, 1)).rgb) / 4, 1);
}

pass
name grow
depthwrite off
cull none

fragment
void main()
{
    vec2 step = 1 / vec2(textureSize(_BloomTex, 0));
    vec3 wide = (texture(_BloomTex, uv.xy + step * vec2(-1, -1)).rgb + texture(_BloomTex, uv.xy + step * vec2(1, -1)).rgb
        + texture(_BloomTex, uv.xy + step * vec2(-1, 1)).rgb + texture(_BloomTex, uv.xy + step * vec2(1, 1)).rgb) / 4;
    pixel = vec4(mix(texture(_MainTex, uv.xy).rgb, wide, _BlurAmount), 1);
}

pass
name lay over
depthwrite off
cull none

fragment
void main()
{
    vec4 c = texture(_MainTex, uv.xy);
    vec3 glowing = pow(c.rgb, vec3(2.2)) + texture(_BloomTex, uv.xy).rgb * _BloomColor.rgb;
    pixel = vec4(pow(glowing, vec3(1 / 2.2)), c.a);
}
