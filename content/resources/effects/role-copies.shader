# Many fighters whose points move as they were baked, each with a colour of its own, a dark line around it and a shadow.
# _InstanceData has five vectors a copy: three rows of its matrix; clip, start, speed; colour.
shader BattleRole_VAT
queue 2450
tag RenderType Opaque
color _Color white
texture _AnimTexture black
float _Outline 0.016
color _OutlineColor #1b1530
color _Shadow_Color #00000059
float _CastsShadows 1
float _ReceivesShadows 1
vectors _InstanceData 510
vectors _ClipInfo 20

shared
#ifdef VERTEX
vec3 unpack(float both)
{
    vec2 f = vec2(floor(both / 4096), mod(both, 4096)) / 4095 * 2 - 1;
    vec3 n = vec3(f, 1 - abs(f.x) - abs(f.y));
    if (n.z < 0) n.xy = (1 - abs(n.yx)) * vec2(n.x < 0 ? -1 : 1, n.y < 0 ? -1 : 1);
    return normalize(n);
}

void place()
{
    show();
    int own = gl_InstanceID * 5;
    vec4 x = _InstanceData[own], y = _InstanceData[own + 1], z = _InstanceData[own + 2], played = _InstanceData[own + 3];
    // First row, seconds, whether it goes round, frames a second.
    vec4 clip = _ClipInfo[int(played.x)];
    float seconds = (time.x - played.y) * played.z;
    float frame = (clip.z > 0.5 ? mod(seconds, clip.y) : clamp(seconds, 0, clip.y)) * clip.w;
    int now = int(clip.x + frame), next = int(clip.x + min(floor(frame) + 1, floor(clip.y * clip.w + 0.5)));
    vec4 a = texelFetch(_AnimTexture, ivec2(gl_VertexID, now), 0), b = texelFetch(_AnimTexture, ivec2(gl_VertexID, next), 0);
    vec4 p = vec4(mix(a.xyz, b.xyz, fract(frame)), 1);
    vec3 n = mix(unpack(a.w), unpack(b.w), fract(frame));
    world = vec3(dot(x, p), dot(y, p), dot(z, p));
    facing = normalize(vec3(dot(x.xyz, n), dot(y.xyz, n), dot(z.xyz, n)));
    tint.rgb = color.rgb * _InstanceData[own + 4].rgb;
    gl_Position = toClip * vec4(world, 1);
}
#endif

pass
# The shadow on the ground below it; where two overlap it is not darker.
blend alpha 1-alpha
depthwrite off
depthoffset -2
cull none
stencil 128 notequal replace

vertex
void main()
{
    int own = gl_InstanceID * 5;
    float ground = _InstanceData[own + 1].w;
    if (_CastsShadows < 0.5 || hasSunShadow(vec3(_InstanceData[own].w, ground, _InstanceData[own + 2].w)))
    {
        gl_Position = vec4(0, 0, 2, 1);
        return;
    }
    place();
    world = vec3(world.x, ground, world.z) + vec3(0.39, 0, 0.22) * max(world.y - ground, 0);
    gl_Position = toClip * vec4(world, 1);
}

fragment
void main() { pixel = _Shadow_Color; }

pass
cull front

vertex
void main()
{
    place();
    world += facing * (_Outline * color.a);
    gl_Position = toClip * vec4(world, 1);
}

fragment
void main()
{
    if (tint.a < 0.1) discard;
    pixel = fogged(vec4(mix(_OutlineColor.rgb, tint.rgb, 0.2), 1));
}

pass

vertex
void main() { place(); }

fragment
void main()
{
    vec3 n = normalize(facing);
    float sun = smoothstep(-0.25, 0.55, dot(n, sunDirection.xyz)) * (_ReceivesShadows < 0.5 ? 1 : sunlit(n));
    vec3 light = mix(groundLight.rgb, skyLight.rgb, n.y * 0.5 + 0.5) + sunColor.rgb * sun;
    vec3 lit = tint.rgb * light * mix(tint.rgb * 0.35 + 0.7, vec3(1), sun);
    float away = 1 - clamp(dot(n, towardsEye()), 0.0, 1.0);
    pixel = fogged(vec4(lit + smoothstep(0.55, 0.95, away) * (0.10 + 0.22 * max(n.y, 0)) * skyLight.rgb, 1));
}

pass
shadow on
colors off
cull none
depthoffset 2

vertex
void main() { place(); }

fragment
void main() { pixel = vec4(1); }
