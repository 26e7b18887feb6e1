# Bright things shine over their edges: the picture is halved again and again, and added up on the way back.
shader Bloom
queue 3000
keywords COLOR_GRADING_HDR_2D
texture _MainTex white
texture _Lut2D white
float _SampleScale 1
float _Contrast 1
vector _Threshold 1 1 0 0
vector _Params 65472
vector _Bloom_Settings 1 0 0 1
vector _Lut2D_Params1 32
vector _Lut2D_Params2 0

pass
name Prefilter13
depthwrite off
fragment
vec4 bright(vec4 c)
{
    c = min(c, vec4(_Params.x));
    float most = max(c.r, max(c.g, c.b)), soft = clamp(most - _Threshold.y, 0.0, _Threshold.z);
    return c * max(soft * soft * _Threshold.w, most - _Threshold.x) / max(most, 1e-4);
}
vec4 around(vec2 at, float far)
{
    vec4 d = vec4(-1, -1, 1, 1) * vec4(1.0 / vec2(textureSize(_MainTex, 0)), 1.0 / vec2(textureSize(_MainTex, 0))) * far;
    return (texture(_MainTex, at + d.xy) + texture(_MainTex, at + d.zy) + texture(_MainTex, at + d.xw) + texture(_MainTex, at + d.zw)) / 4;
}
void main() { pixel = bright(around(uv.xy, 1.0) * 0.5 + around(uv.xy, 0.5) * 0.5); }

pass
name Prefilter4
depthwrite off
fragment
void main()
{
    vec2 d = 1.0 / vec2(textureSize(_MainTex, 0));
    vec4 c = (texture(_MainTex, uv.xy - d) + texture(_MainTex, uv.xy + d) + texture(_MainTex, uv.xy + vec2(d.x, -d.y)) + texture(_MainTex, uv.xy + vec2(-d.x, d.y))) / 4;
    c = min(c, vec4(_Params.x));
    float most = max(c.r, max(c.g, c.b)), soft = clamp(most - _Threshold.y, 0.0, _Threshold.z);
    pixel = c * max(soft * soft * _Threshold.w, most - _Threshold.x) / max(most, 1e-4);
}

pass
name Downsample13
depthwrite off
fragment
void main()
{
    vec2 d = 1.0 / vec2(textureSize(_MainTex, 0));
    vec4 near = texture(_MainTex, uv.xy - d / 2) + texture(_MainTex, uv.xy + d / 2) + texture(_MainTex, uv.xy + vec2(d.x, -d.y) / 2) + texture(_MainTex, uv.xy + vec2(-d.x, d.y) / 2);
    vec4 far = texture(_MainTex, uv.xy - d) + texture(_MainTex, uv.xy + d) + texture(_MainTex, uv.xy + vec2(d.x, -d.y)) + texture(_MainTex, uv.xy + vec2(-d.x, d.y));
    pixel = (near + far) / 8;
}

pass
name Downsample4
depthwrite off
fragment
void main()
{
    vec2 d = 1.0 / vec2(textureSize(_MainTex, 0));
    pixel = (texture(_MainTex, uv.xy - d) + texture(_MainTex, uv.xy + d) + texture(_MainTex, uv.xy + vec2(d.x, -d.y)) + texture(_MainTex, uv.xy + vec2(-d.x, d.y))) / 4;
}

pass
name UpsampleTent
depthwrite off
fragment
uniform sampler2D _BloomTex;
void main()
{
    vec2 d = _SampleScale / vec2(textureSize(_MainTex, 0));
    vec4 sum = texture(_MainTex, uv.xy) * 4;
    for (int i = 0; i < 4; i++)
    {
        vec2 side = i < 2 ? vec2(i * 2 - 1, 0) : vec2(0, i * 2 - 5), corner = vec2((i & 1) * 2 - 1, (i >> 1) * 2 - 1);
        sum += texture(_MainTex, uv.xy + side * d) * 2 + texture(_MainTex, uv.xy + corner * d);
    }
    pixel = sum / 16 + texture(_BloomTex, uv.xy);
}

pass
name UpsampleBox
depthwrite off
fragment
uniform sampler2D _BloomTex;
void main()
{
    vec2 d = _SampleScale / 2 / vec2(textureSize(_MainTex, 0));
    vec4 sum = texture(_MainTex, uv.xy - d) + texture(_MainTex, uv.xy + d) + texture(_MainTex, uv.xy + vec2(d.x, -d.y)) + texture(_MainTex, uv.xy + vec2(-d.x, d.y));
    pixel = sum / 4 + texture(_BloomTex, uv.xy);
}

pass
name LutGenHDR2D
depthwrite off
fragment
void main()
{
    // Slices of blue beside each other; in each, red goes right and green up.
    vec2 at = uv.xy - _Lut2D_Params1.yz;
    vec3 c;
    c.r = fract(at.x * _Lut2D_Params1.x);
    c.b = at.x - c.r / _Lut2D_Params1.x;
    c.g = at.y;
    c *= _Lut2D_Params1.w;
    pixel = vec4(clamp((c - 0.5) * _Contrast + 0.5, 0.0, 1.0), 1);
}

pass
name Uber
depthwrite off
fragment
uniform sampler2D _BloomTex;
void main()
{
    vec4 c = texture(_MainTex, uv.xy);
    c.rgb += texture(_BloomTex, uv.xy).rgb * _Bloom_Settings.y;
#ifdef COLOR_GRADING_HDR_2D
    vec3 at = clamp(c.rgb, 0.0, 1.0);
    at.z *= _Lut2D_Params2.z;
    float slice = floor(at.z);
    at.xy = at.xy * _Lut2D_Params2.z * _Lut2D_Params2.xy + _Lut2D_Params2.xy / 2;
    at.x += slice * _Lut2D_Params2.y;
    c.rgb = mix(texture(_Lut2D, at.xy).rgb, texture(_Lut2D, at.xy + vec2(_Lut2D_Params2.y, 0)).rgb, at.z - slice);
#endif
    pixel = c;
}
