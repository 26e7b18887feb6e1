# Darkens corners and gaps, by the depth of what the camera sees.
shader Effects/Occlusion
queue 3000
keywords FAST
texture _MainTex white
texture _BlurTex white
float _Intensity 1
float _BlurAmount 1
float _Radius 0.5
float _Area 1.1

pass
name find
depthwrite off
cull none

fragment
uniform sampler2D _CameraDepthTexture;
uniform vec4 _CameraDepthRange;

#ifdef FAST
const int points = 8;
#else
const int points = 20;
#endif

float metres(vec2 at)
{
    float d = texture(_CameraDepthTexture, at).r, near = _CameraDepthRange.x, far = _CameraDepthRange.y;
    return _CameraDepthRange.z > 0.5 ? mix(near, far, d) : near * far / (far - d * (far - near));
}

void main()
{
    float here = metres(uv.xy);
    // Turned from pixel to pixel, so that few points make no pattern; the blur takes the grain away.
    float turn = 6.2832 * fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715))));
    vec2 reach = _Radius / (_CameraDepthRange.z > 0.5 ? 10 : here) * vec2(size.y / size.x, 1);
    float hidden = 0;
    for (int i = 0; i < points; i++)
    {
        float angle = turn + 2.4 * i, far = sqrt((i + 0.5) / points);
        vec2 way = reach * far * vec2(cos(angle), sin(angle));
        // The two sides together cancel out slopes.
        float rise = 2 * here - metres(uv.xy + way) - metres(uv.xy - way);
        hidden += smoothstep(0.02, 0.3, rise / _Area) * (1 - smoothstep(1, 3, rise / _Area));
    }
    pixel = vec4(vec3(1 - hidden / points), 1);
}

pass
name blur
depthwrite off
cull none

fragment
void main()
{
    vec2 step = _BlurAmount / vec2(textureSize(_MainTex, 0));
    vec3 sum = texture(_MainTex, uv.xy).rgb * 4;
    for (int i = 0; i < 8; i++)
    {
        float angle = 0.7854 * i;
        sum += texture(_MainTex, uv.xy + step * 1.5 * vec2(cos(angle), sin(angle))).rgb;
    }
    pixel = vec4(sum / 12, 1);
}

pass
name lay over
depthwrite off
cull none

fragment
void main()
{
    vec4 c = texture(_MainTex, uv.xy);
    pixel = vec4(c.rgb * mix(1, texture(_BlurTex, uv.xy).r, clamp(_Intensity, 0, 1)), c.a);
}
