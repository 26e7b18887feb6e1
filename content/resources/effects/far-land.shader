# Land that bends away towards the horizon (the keyword, set for all by CurveWorldControl), in a fog that lies in the valleys
# and thickens with distance (the values of EngineHeightFog).
shader Far Land
queue 2000
tag RenderType Opaque
color _Color white
texture _MainTex white
keywords _CURVE_WORLD_ON

shared
uniform float _Z_Dist_Offset, _Curve_Depth, _Depth_Divider;
uniform vec4 _Cam_Forward;
uniform float _FogEnabled, _FogIntensity, _HeightFogIntensity, _HeightFogStart, _HeightFogEnd, _HeightFogFalloff;
uniform float _DistanceFogIntensity, _DistanceFogStart, _DistanceFogEnd, _DistanceFogFalloff, _DirectionalIntensity, _DirectionalFalloff;
uniform float _NoiseIntensity, _NoiseMin, _NoiseMax, _NoiseScale, _NoiseDistanceEnd, _FogMode;
uniform vec4 _FogStartColor, _FogEndColor, _DirectionalColor, _NoiseSpeed;

pass
vertex
void main()
{
    show();
#ifdef _CURVE_WORLD_ON
    float far = max(0, dot(eye.xyz - world, _Cam_Forward.xyz) - _Z_Dist_Offset);
    gl_Position = toClip * vec4(world - vec3(0, far * far * _Curve_Depth * _Depth_Divider, 0), 1);
#endif
}

fragment
float share(float from, float to, float at) { return clamp((at - from) / max(abs(to - from), 1e-4) * sign(to - from), 0, 1); }

void main()
{
    vec4 c = _Color * texture(_MainTex, uv.xy * _MainTex_ST.xy + _MainTex_ST.zw) * tint;
    vec3 n = normalize(gl_FrontFacing ? facing : -facing);
    float sun = clamp((dot(n, sunDirection.xyz) + 0.25) / 1.25, 0, 1) * sunlit(n);
    c.rgb *= softLight(n) + sunColor.rgb * sun + lampLight(n);
    pixel = fogged(c);
    if (_FogEnabled < 0.5) return;

    float away = distance(world, eye.xyz);
    float low = pow(1 - share(_HeightFogStart, _HeightFogEnd, world.y), _HeightFogFalloff) * _HeightFogIntensity;
    float far = pow(share(_DistanceFogStart, _DistanceFogEnd, away), _DistanceFogFalloff) * _DistanceFogIntensity;
    float wisps = mix(_NoiseMin, _NoiseMax, grain((world + vec3(_NoiseSpeed.x, 0, _NoiseSpeed.y) * time.x * _NoiseScale) / _NoiseScale));
    low *= mix(1, wisps, _NoiseIntensity * (1 - share(0, _NoiseDistanceEnd, away)));
    // Mode 0 multiplies the two, so that only far valleys fill; mode 1 adds them.
    float thick = clamp((_FogMode > 0.5 ? low + far : low * far) * _FogIntensity, 0, 1);
    float towardsSun = pow(clamp(dot(-towardsEye(), sunDirection.xyz), 0, 1), _DirectionalFalloff) * _DirectionalIntensity;
    vec3 fog = mix(mix(_FogStartColor.rgb, _FogEndColor.rgb, far), _DirectionalColor.rgb, clamp(towardsSun, 0, 1));
    pixel.rgb = mix(pixel.rgb, fog, thick);
}
