# Many things whose points move as they were baked, in soft light. _InstanceData has four vectors a copy: three rows of its
# matrix; clip, start, speed.
shader Mobile/Diffuse_VAT
queue 2000
tag RenderType Opaque
color _Color white
texture _AnimTexture black
float _ReceivesShadows 1
vectors _InstanceData 512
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
    int own = gl_InstanceID * 4;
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
    tint.rgb = color.rgb * _Color.rgb;
    gl_Position = toClip * vec4(world, 1);
}
#endif

pass

vertex
void main() { place(); }

fragment
void main()
{
    vec3 n = normalize(facing);
    float sun = clamp((dot(n, sunDirection.xyz) + 0.25) / 1.25, 0, 1) * (_ReceivesShadows < 0.5 ? 1 : sunlit(n));
    pixel = fogged(vec4(tint.rgb * (mix(groundLight.rgb, skyLight.rgb, n.y * 0.5 + 0.5) + sunColor.rgb * sun), 1));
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
