# A shiny ball. Each colour has marks of its own, so that one sees it roll, and tells them apart without colours too.
shader PimzoZuma/Ball
queue 2000
tag RenderType Opaque
color _Color red
color _Other white
float _Pattern 0

pass
blend alpha 1-alpha

shared
varying vec3 own;

vertex
void main()
{
    show();
    own = position;
}

fragment
float edge(float border, float x) { return smoothstep(border - 0.03, border + 0.03, x); }

void main()
{
    vec3 p = normalize(own), n = normalize(facing), a = abs(p);
    float most = max(a.x, max(a.y, a.z)), least = min(a.x, min(a.y, a.z));
    float turn = atan(p.x, p.z) / 6.2832 + 0.5;
    int kind = int(_Pattern + 0.5);
    vec3 color = _Color.rgb, other = _Other.rgb;
    float mark = 0;
    if (kind == 0) mark = edge(0.93, most);                                     // dots
    else if (kind == 1) mark = 1 - edge(0.24, a.y);                             // a belt
    else if (kind == 2) mark = edge(0.5, abs(fract(turn * 4 + p.y * 0.4) - 0.5) * 2);   // swirling stripes
    else if (kind == 3) mark = 1 - edge(0.11, least);                           // three rings
    else if (kind == 4) mark = edge(0.72, a.y) * (1 - edge(0.93, a.y));         // two small rings
    else if (kind == 5)                                                         // all colours
    {
        vec3 hues[5] = vec3[5](vec3(0.95, 0.21, 0.31), vec3(1.0, 0.77, 0.08), vec3(0.18, 0.75, 0.34), vec3(0.15, 0.65, 0.96), vec3(0.64, 0.29, 0.92));
        color = hues[int(turn * 5) % 5];
        mark = edge(0.88, a.y);
    }
    else if (kind == 6) mark = edge(0.8, most) * 0.5;                           // a bomb
    else if (kind == 7) mark = edge(0.45, p.y + 0.22 * sin(turn * 25.13)) + 1 - edge(-0.5, p.y + 0.16 * sin(turn * 31.4));   // dipped in paint
    color = mix(color, other, clamp(mark, 0, 1));

    float light = dot(n, normalize(vec3(-0.4, 0.65, -0.65)));
    float rim = 1 - clamp(-n.z, 0, 1);
    color *= 0.62 + 0.5 * smoothstep(-0.5, 0.9, light);
    color = mix(color, color * color * 0.5, smoothstep(0.45, 0.95, rim));
    color += smoothstep(0.9, 0.985, dot(n, normalize(vec3(-0.36, 0.48, -0.8)))) * 0.85;
    // Soft edges, wherever pictures are drawn without them.
    pixel = vec4(color, smoothstep(0.02, 0.3, -n.z));
}
