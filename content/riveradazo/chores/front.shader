# Tools and animals: always before the things, however those bulge.
shader Chores/Front
queue 2000
tag RenderType Opaque
color _Color white
texture _MainTex white

vertex
void main()
{
    show();
    gl_Position.z = (gl_Position.z - gl_Position.w) / 2;
}

fragment
void main()
{
    vec3 n = normalize(gl_FrontFacing ? facing : -facing);
    float sun = clamp((dot(n, sunDirection.xyz) + 0.35) / 1.35, 0, 1);
    float rim = pow(1 - clamp(dot(n, towardsEye()), 0.0, 1.0), 3) * 0.2;
    pixel = vec4((_Color * tint).rgb * (softLight(n) + sunColor.rgb * sun) + rim, 1);
}
