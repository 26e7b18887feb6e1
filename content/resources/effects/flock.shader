# A flock that bends its bones itself. Without GPU_ANIMA it is a plain lit surface. frameData has a vector a copy: the frame that
# fades, the present one, how much the first still counts. boneIndexes leads from the bones of the mesh to those of _AnimTex.
shader Crowd/Flock
queue 2000
tag RenderType Opaque
keywords GPU_ANIMA
color _Color white
texture _AnimTex black
texture _Skin black
vectors frameData 500
vectors boneIndexes 63
vectors boneMatrixs0 250
vectors boneMatrixs1 250
vectors boneMatrixs2 250

shared
#ifdef VERTEX
#ifdef GPU_ANIMA
vec3 bent(int bone, int row, vec4 p)
{
    vec4 bound = vec4(dot(boneMatrixs0[bone], p), dot(boneMatrixs1[bone], p), dot(boneMatrixs2[bone], p), p.w);
    int at = int(boneIndexes[bone >> 2][bone & 3]) * 3;
    return vec3(dot(texelFetch(_AnimTex, ivec2(at, row), 0), bound), dot(texelFetch(_AnimTex, ivec2(at + 1, row), 0), bound), dot(texelFetch(_AnimTex, ivec2(at + 2, row), 0), bound));
}
#endif

void place()
{
    show();
#ifdef GPU_ANIMA
    vec4 frames = frameData[gl_InstanceID], bones = texelFetch(_Skin, ivec2(gl_VertexID, 0), 0), shares = texelFetch(_Skin, ivec2(gl_VertexID, 1), 0);
    int row = int(frames.y), last = textureSize(_AnimTex, 0).y - 1;
    vec3 p = vec3(0), n = vec3(0);
    for (int i = 0; i < 4; i++)
    {
        if (shares[i] <= 0) continue;
        int bone = int(bones[i]);
        vec3 now = mix(bent(bone, min(row, last), vec4(position, 1)), bent(bone, min(row + 1, last), vec4(position, 1)), fract(frames.y));
        if (frames.z > 0) now = mix(now, bent(bone, min(int(frames.x), last), vec4(position, 1)), frames.z);
        p += shares[i] * now;
        n += shares[i] * bent(bone, min(row, last), vec4(normal, 0));
    }
    world = placed(p);
    facing = normalize(turned(n) + vec3(0, 1e-5, 0));
    gl_Position = toClip * vec4(world, 1);
#endif
}
#endif

pass

vertex
void main() { place(); }

fragment
void main()
{
    vec3 n = normalize(facing);
    float sun = clamp((dot(n, sunDirection.xyz) + 0.25) / 1.25, 0, 1) * sunlit(n);
    pixel = fogged(vec4(_Color.rgb * tint.rgb * (mix(groundLight.rgb, skyLight.rgb, n.y * 0.5 + 0.5) + sunColor.rgb * sun), 1));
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
