# What lies in the lamp's shadow shows another paper. Below the edge nothing does: there the thing itself throws one.
shader ShadowTrick/Shade
queue 2450
tag RenderType Transparent
color _Color white
texture _MainTex white
float _Edge -0.62

pass
blend alpha 1-alpha
depthwrite off

fragment
void main()
{
    float dark = (1.0 - sunlit(vec3(0.0, 0.0, -1.0))) * smoothstep(_Edge, _Edge + 0.3, world.y);
    pixel = vec4(_Color.rgb * texture(_MainTex, world.xy * 0.5).rgb, dark * 0.96);
}
