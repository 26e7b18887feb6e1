# A unit whose bones move as they were baked. _AnimationState says 1, the way to the next frame, the frame; units that are drawn
# together have theirs in _AnimationStates. It burns away like a figure.
shader Crowd/Unit
queue 2450
tag RenderType Opaque
color _Color white
texture _AnimTex black
texture _Skin black
vector _AnimationState 0 0 0 0
float _SliceAmount 0
switch DISSOLVE_ON _EnableDissolve
color _Shadow_Color #00000059
color _BurnColor #ff8b2b
float _Outline 0.016
color _OutlineColor #1b1530
vectors _AnimationStates 1000

shared
#ifdef VERTEX
// Where a point of bone number "bone" goes in a frame; its place counts from where the bone rests.
vec3 bent(int bone, int row, vec4 p)
{
    int at = int(texelFetch(_Skin, ivec2(bone, 2), 0).w) * 3;
    return vec3(dot(texelFetch(_AnimTex, ivec2(at, row), 0), p), dot(texelFetch(_AnimTex, ivec2(at + 1, row), 0), p), dot(texelFetch(_AnimTex, ivec2(at + 2, row), 0), p));
}

void place()
{
    show();
    vec4 state = _AnimationState.x > 0.5 ? _AnimationState : _AnimationStates[gl_InstanceID];
    vec4 bones = texelFetch(_Skin, ivec2(gl_VertexID, 0), 0), shares = texelFetch(_Skin, ivec2(gl_VertexID, 1), 0);
    vec3 p = vec3(0), n = vec3(0);
    for (int i = 0; i < 4; i++)
    {
        if (shares[i] <= 0) continue;
        int bone = int(bones[i]), row = int(state.z);
        vec4 from = vec4(position - texelFetch(_Skin, ivec2(bone, 2), 0).xyz, 1);
        p += shares[i] * mix(bent(bone, row, from), bent(bone, row + 1, from), state.y);
        n += shares[i] * bent(bone, row, vec4(normal, 0));
    }
    world = placed(p);
    facing = normalize(turned(n) + vec3(0, 1e-5, 0));
    gl_Position = toClip * vec4(world, 1);
}
#else
/// Above 0 it is still there.
float left() { return _EnableDissolve > 0.5 && _SliceAmount > 0 ? grain(uv1.xyz * 9) - _SliceAmount * 1.02 : 1.0; }
#endif

pass
blend alpha 1-alpha
depthwrite off
depthoffset -2
cull none
stencil 128 notequal replace

vertex
void main()
{
    if (hasSunShadow(placed(vec3(0))))
    {
        gl_Position = vec4(0, 0, 2, 1);
        return;
    }
    place();
    float ground = placed(vec3(0)).y;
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
    if (tint.a < 0.1 || left() < 0) discard;
    pixel = fogged(vec4(mix(_OutlineColor.rgb, tint.rgb, 0.2), 1));
}

pass

vertex
void main() { place(); }

fragment
void main()
{
    if (left() < 0) discard;
    vec3 n = normalize(facing);
    float sun = smoothstep(-0.25, 0.55, dot(n, sunDirection.xyz)) * sunlit(n);
    vec3 light = mix(groundLight.rgb, skyLight.rgb, n.y * 0.5 + 0.5) + sunColor.rgb * sun;
    vec3 lit = (tint.rgb * _Color.rgb) * light * mix((tint.rgb * _Color.rgb) * 0.35 + 0.7, vec3(1), sun);
    float away = 1 - clamp(dot(n, towardsEye()), 0.0, 1.0);
    lit = mix(lit, _BurnColor.rgb, smoothstep(0.12, 0.03, left()));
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
void main()
{
    if (left() < 0) discard;
    pixel = vec4(1);
}
