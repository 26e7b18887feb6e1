using System;
using Silk.NET.OpenGL;

namespace Engine;

sealed partial class GlDevice
{
    readonly uint instanceBuffer;
    GlInstance[] instances = new GlInstance[256];
    PassStates? states;
    (int x, int y, int width, int height) area;
    float clipShare = 1;
    bool clipping;

    void Draw(DrawView view, int from, int to)
    {
        if (from == to) return;
        FillInstances(view, from, to);
        states = null;
        int i = from;
        while (i < to)
        {
            ref readonly DrawItem item = ref view[i];
            int end = i + 1;
            bool mirrored = IsMirrored(item.placement);
            while (end < to && GoesWith(item, view[end], mirrored)) end++;
            Play(item, (i - from), end - i, mirrored);
            i = end;
        }
        Clip(default);
        gl.BindVertexArray(0);
    }

    static bool GoesWith(in DrawItem a, in DrawItem b, bool mirrored) =>
        ReferenceEquals(a.mesh, b.mesh) && ReferenceEquals(a.material, b.material) && a.part == b.part && a.block is null && b.block is null
        && a.clip.Equals(b.clip) && IsMirrored(b.placement) == mirrored;

    /// <summary>Mirrored things show their triangles the other way round.</summary>
    static bool IsMirrored(in Matrix m) =>
        m.m00 * (m.m11 * m.m22 - m.m12 * m.m21) - m.m01 * (m.m10 * m.m22 - m.m12 * m.m20) + m.m02 * (m.m10 * m.m21 - m.m11 * m.m20) < 0;

    void FillInstances(DrawView view, int from, int to)
    {
        int count = to - from;
        if (instances.Length < count) instances = new GlInstance[Math.Max(count, instances.Length * 2)];
        bool lit = view.light.lamps.Count > 0;
        for (int i = 0; i < count; i++)
        {
            ref readonly DrawItem item = ref view[from + i];
            ref readonly Matrix m = ref item.placement;
            ref GlInstance one = ref instances[i];
            one.row0 = new Vector4(m.m00, m.m01, m.m02, m.m03);
            one.row1 = new Vector4(m.m10, m.m11, m.m12, m.m13);
            one.row2 = new Vector4(m.m20, m.m21, m.m22, m.m23);
            one.tint = item.tint;
            one.lamps = lit ? view.light.Nearest(m.position) : uint.MaxValue;
        }
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, instanceBuffer);
        gl.BufferData<GlInstance>(BufferTargetARB.ArrayBuffer, instances.AsSpan(0, count), BufferUsageARB.StreamDraw);
    }

    void Play(in DrawItem item, int firstInstance, int count, bool mirrored)
    {
        GlMesh mesh = Mesh(item.mesh);
        if (item.part >= item.mesh.partCount) return;
        int start = mesh.starts[item.part], corners = mesh.starts[item.part + 1] - start;
        if (corners == 0) return;
        gl.BindVertexArray(mesh.array);
        PointAtInstances(firstInstance);
        Clip(item.clip);
        Shader shader = Usable(item.material.usedShader);
        foreach (ShaderPass pass in shader.passes)
            if (Use(shader, pass, item.material, item.block, pass.states.For(item.material), mirrored)) DrawCorners(start, corners, count);
    }

    unsafe void DrawCorners(int start, int corners, int count) =>
        gl.DrawElementsInstanced(PrimitiveType.Triangles, (uint)corners, DrawElementsType.UnsignedInt, (void*)(start * 4), (uint)count);

    unsafe void PointAtInstances(int first)
    {
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, instanceBuffer);
        nint at = first * sizeof(GlInstance);
        for (uint i = 8; i < 13; i++)
        {
            gl.EnableVertexAttribArray(i);
            gl.VertexAttribPointer(i, 4, i < 11 ? VertexAttribPointerType.Float : VertexAttribPointerType.UnsignedByte, i == 11, (uint)sizeof(GlInstance), (void*)at);
            gl.VertexAttribDivisor(i, 1);
            at += i < 11 ? 16 : 4;
        }
    }

    void Clip(Rect clip)
    {
        bool wanted = clip.width != 0 || clip.height != 0;
        if (wanted)
        {
            int left = (int)MathF.Round(clip.xMin * clipShare), low = (int)MathF.Round(clip.yMin * clipShare);
            int width = (int)MathF.Round(clip.xMax * clipShare) - left, height = (int)MathF.Round(clip.yMax * clipShare) - low;
            gl.Scissor(left, low, (uint)Math.Max(0, width), (uint)Math.Max(0, height));
        }
        if (wanted == clipping) return;
        clipping = wanted;
        if (wanted) gl.Enable(EnableCap.ScissorTest);
        else gl.Disable(EnableCap.ScissorTest);
    }

    void Apply(in PassStates s, bool mirrored)
    {
        PassStates next = s;
        if (mirrored && s.cull != 0) next.cull = 3 - s.cull;
        if (states == next) return;
        states = next;
        Switch(EnableCap.Blend, next.sourceBlend != 1 || next.targetBlend != 0);
        // The picture's own opacity adds up, so that targets can be shown over something else.
        gl.BlendFuncSeparate(Factor(next.sourceBlend), Factor(next.targetBlend), next.sourceBlend == 5 ? BlendingFactor.One : Factor(next.sourceBlend), Factor(next.targetBlend));
        gl.DepthMask(next.depthWrite);
        Switch(EnableCap.DepthTest, next.depthTest != 8 || next.depthWrite);
        gl.DepthFunc((DepthFunction)Test(next.depthTest));
        Switch(EnableCap.CullFace, next.cull != 0);
        gl.CullFace(next.cull == 1 ? TriangleFace.Front : TriangleFace.Back);
        Switch(EnableCap.StencilTest, next.stencilTest != 8 || next.stencilOperation != 0);
        gl.StencilFunc((StencilFunction)Test(next.stencilTest), next.stencil, (uint)next.stencilReadMask);
        gl.StencilMask((uint)next.stencilWriteMask);
        gl.StencilOp(StencilOp.Keep, StencilOp.Keep, next.stencilOperation switch { 1 => StencilOp.Zero, 2 => StencilOp.Replace, _ => StencilOp.Keep });
        gl.ColorMask((next.colorMask & 8) != 0, (next.colorMask & 4) != 0, (next.colorMask & 2) != 0, (next.colorMask & 1) != 0);
        Switch(EnableCap.PolygonOffsetFill, next.depthOffset != 0);
        gl.PolygonOffset(next.depthOffset, next.depthOffset);
    }

    void Switch(EnableCap what, bool on)
    {
        if (on) gl.Enable(what);
        else gl.Disable(what);
    }

    static BlendingFactor Factor(int number) => number switch
    {
        0 => BlendingFactor.Zero,
        2 => BlendingFactor.DstColor,
        3 => BlendingFactor.SrcColor,
        4 => BlendingFactor.OneMinusDstColor,
        5 => BlendingFactor.SrcAlpha,
        6 => BlendingFactor.OneMinusSrcColor,
        7 => BlendingFactor.DstAlpha,
        8 => BlendingFactor.OneMinusDstAlpha,
        10 => BlendingFactor.OneMinusSrcAlpha,
        _ => BlendingFactor.One,
    };

    // 1 never to 8 always, in the order in which OpenGL counts them too.
    static int Test(int number) => (int)DepthFunction.Never + Math.Clamp(number, 1, 8) - 1;
}
