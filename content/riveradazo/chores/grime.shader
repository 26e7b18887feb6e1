# A thing in its bright colours, dull where dirt is left on it. The first coordinates lead over the dirt, the second over the thing.
shader Chores/Grime
queue 3000
tag RenderType Transparent
color _Color white
texture _MainTex white
texture _Clean white
float _Cover 0.62
float _Shine 0.5
float _Gleam 0

pass
blend alpha 1-alpha
cull none

fragment
void main()
{
    vec4 clean = texture(_Clean, uv.zw);
    vec4 dirt = texture(_MainTex, uv.xy);
    vec2 step = 1.6 / vec2(textureSize(_MainTex, 0));
    // The crust has a lit edge and a dark one.
    float ridge = texture(_MainTex, uv.xy + vec2(step.x, -step.y)).a - texture(_MainTex, uv.xy + vec2(-step.x, step.y)).a;
    // The thinnest film is still seen, as it still counts.
    float cover = clamp(1.15 * sqrt(dirt.a) - 0.15, 0, 1);

    vec3 n = normalize(gl_FrontFacing ? facing : -facing);
    vec3 light = softLight(n) + sunColor.rgb * clamp((dot(n, sunDirection.xyz) + 0.25) / 1.25, 0, 1);
    float gloss = pow(max(dot(n, normalize(sunDirection.xyz + towardsEye())), 0), 48) * _Shine;
    float gleam = 1 - smoothstep(0, 0.16, abs(uv.z + 1 - uv.w - (_Gleam * 2.6 - 0.3)));

    float grey = dot(clean.rgb, vec3(0.3, 0.59, 0.11));
    vec3 dull = dirt.rgb * mix(0.35 + 0.85 * grey, 1, _Cover) * _Color.rgb * (1 + ridge * 0.4);
    vec3 bright = clean.rgb * (1 + min(ridge, 0) * 0.35);
    vec3 shown = mix(bright * light + gloss + gleam * 0.7, dull * light, cover);
    pixel = vec4(shown, clean.a);
}
