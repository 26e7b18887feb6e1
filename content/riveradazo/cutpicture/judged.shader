# A piece while it is judged: a white rim around it, also along its cuts. The rim is its own shape, a little aside in six ways.
shader CutPicture/Judged
queue 3000
tag RenderType Transparent
color _Color white
texture _MainTex white
float _isGray 0

shared
#ifdef VERTEX
void aside(float x, float y)
{
    show();
    gl_Position = toClip * vec4(world + vec3(x, y, 0), 1);
}
#endif

pass
blend alpha 1-alpha
depthwrite off

vertex
void main() { aside(0.05, -0.12); }

fragment
void main() { pixel = vec4(0.2, 0.16, 0.28, 0.3 * texture(_MainTex, uv.xy).a); }

pass
blend alpha 1-alpha
depthwrite off

vertex
void main() { aside(0.042, 0); }

fragment
void main() { pixel = vec4(1, 1, 1, texture(_MainTex, uv.xy).a); }

pass
blend alpha 1-alpha
depthwrite off

vertex
void main() { aside(0.021, 0.036); }

fragment
void main() { pixel = vec4(1, 1, 1, texture(_MainTex, uv.xy).a); }

pass
blend alpha 1-alpha
depthwrite off

vertex
void main() { aside(-0.021, 0.036); }

fragment
void main() { pixel = vec4(1, 1, 1, texture(_MainTex, uv.xy).a); }

pass
blend alpha 1-alpha
depthwrite off

vertex
void main() { aside(-0.042, 0); }

fragment
void main() { pixel = vec4(1, 1, 1, texture(_MainTex, uv.xy).a); }

pass
blend alpha 1-alpha
depthwrite off

vertex
void main() { aside(-0.021, -0.036); }

fragment
void main() { pixel = vec4(1, 1, 1, texture(_MainTex, uv.xy).a); }

pass
blend alpha 1-alpha
depthwrite off

vertex
void main() { aside(0.021, -0.036); }

fragment
void main() { pixel = vec4(1, 1, 1, texture(_MainTex, uv.xy).a); }

pass
blend alpha 1-alpha
depthwrite off

fragment
void main()
{
    pixel = _Color * texture(_MainTex, uv.xy) * tint;
    pixel.rgb = mix(pixel.rgb, vec3(dot(pixel.rgb, vec3(0.3, 0.59, 0.11))), _isGray);
}
