# Lit things that bend down into the distance. The world itself stays flat, so light and shadows are right.
shader SwordCutRun/Bend
queue 2000
tag RenderType Opaque
color _Color white
texture _MainTex white
float _Rim 0.12

pass
vertex
uniform float _BendOffset;
uniform float _BendSize;

void main()
{
    show();
    float far = max(dot(world - eye.xyz, gaze.xyz) - _BendOffset, 0.0) * 0.01;
    gl_Position = toClip * vec4(world - vec3(0, far * far * _BendSize, 0), 1);
}

fragment
void main()
{
    vec4 c = _Color * texture(_MainTex, uv.xy * _MainTex_ST.xy + _MainTex_ST.zw) * tint;
    vec3 n = normalize(gl_FrontFacing ? facing : -facing);
    float sun = clamp((dot(n, sunDirection.xyz) + 0.25) / 1.25, 0, 1) * sunlit(n);
    vec3 light = softLight(n) + sunColor.rgb * sun;
    float rim = pow(1 - clamp(dot(n, towardsEye()), 0.0, 1.0), 3) * _Rim;
    pixel = fogged(vec4(c.rgb * light + rim * skyLight.rgb, c.a));
}
