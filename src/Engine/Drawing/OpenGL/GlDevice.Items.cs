/*
 * Draws a stretch of a view's items in few calls. Draw lets Gather reorder them, then FindRuns
 * joins neighbours that share their state into runs, writing their data into the instance array or
 * the shared quads. Both are uploaded once, and Play then points the device at each run's share
 * and draws it pass by pass. The fields for states, clipping and sides remember what the device
 * was last told, so that equal settings are not sent again.
 */
using Silk.NET.OpenGL;

namespace Engine;

sealed partial class GlDevice
{
    readonly uint instanceBuffer, sidesBuffer;
    GlInstance[] instances = new GlInstance[256];
    /// <summary>
    /// What Apply last set. Null equals no states, so the next Apply sends them all.
    /// </summary>
    PassStates? states;
    (int x, int y, int width, int height) area;
    /// <summary>
    /// Turns clip rectangles into scissor pixels: at 0.5, a span from 10 to 30 becomes 5 to 15.
    /// </summary>
    float clipShare = 1;
    bool clipping;

    /// <summary>Neighbours that are drawn in one call.</summary>
    struct Run
    {
        /// <summary>The first item, how many there are, and where their instances or corners begin.</summary>
        public int item, count, start;

        /// <summary>Above 0: put together from small meshes.</summary>
        public int corners;
        /// <summary>
        /// True where the placement's determinant is below 0: a scale of -1, 1, 1 gives -1 and
        /// counts, -1, -1, 1 gives 1 and does not. One call has one culling side, so a run never
        /// mixes both.
        /// </summary>
        public bool mirrored;
    }

    readonly GlQuads quads;
    Run[] runs = new Run[64];
    int runCount, instanceCount;

    void Draw(DrawView view, int from, int to)
    {
        if (from == to) return;
        // Comes before FindRuns because it changes the view's order, and runs remember items by
        // their position in it.
        Gather(view, from, to);
        FindRuns(view, from, to);
        quads.Upload();
        if (instanceCount > 0)
        {
            gl.BindBuffer(BufferTargetARB.ArrayBuffer, instanceBuffer);
            // The instances of all runs go up together; each run later reads from its own offset.
            gl.BufferData<GlInstance>(BufferTargetARB.ArrayBuffer, instances.AsSpan(0, instanceCount), BufferUsageARB.StreamDraw);
        }
        states = null;
        for (int i = 0; i < runCount; i++) Play(view[runs[i].item], runs[i]);
        // Leaves no cutting behind for whatever is drawn next, and no vertex array bound that
        // later calls could change.
        Clip(default);
        CutSides(null);
        gl.BindVertexArray(0);
    }

    /// <summary>
    /// Kept for the Fill that takes many copies, which looks up the nearest lamps for each.
    /// </summary>
    DrawView drawn;

    void FindRuns(DrawView view, int from, int to)
    {
        drawn = view;
        bool lit = view.light.lamps.Count > 0;
        quads.Begin();
        runCount = instanceCount = 0;
        // Room for one instance an item. Old contents need no copying, as the count starts again
        // at 0; sets of copies make more room in Fill.
        if (instances.Length < to - from) instances = new GlInstance[Math.Max(to - from, instances.Length * 2)];
        int i = from;
        while (i < to)
        {
            ref readonly DrawItem first = ref view[i];
            // Must happen before the reference below is taken, or it would point into the old
            // array.
            if (runCount == runs.Length) Array.Resize(ref runs, runCount * 2);
            ref Run run = ref runs[runCount++];
            run = new Run { item = i, mirrored = first.instances?.isInsideOut ?? IsMirrored(first.placement) };
            if (first.instances is { } many)
            {
                // A set of copies is a run by itself. Raw ones, and those without placements, add
                // no instances here; PointAtCopies supplies them while drawing.
                run.start = instanceCount;
                run.count = many.count;
                if (!first.material.usedShader.takesRawInstances && many.placements is not null) Fill(many, first, lit, to - i);
                i++;
                continue;
            }
            // A single one stays as it is: its mesh may lie on the device for long.
            bool small = i + 1 < to && GlQuads.Takes(first.mesh) && !GlQuads.IsBetterCopied(first, view[i + 1]) && GoesWith(first, view[i + 1], run.mirrored, true);
            // Counts corners in the shared quads for small meshes, otherwise instances. Only small
            // runs may mix different meshes.
            run.start = small ? quads.corner : instanceCount;
            do
            {
                // The first item is taken without a test, and the following ones are compared with
                // it, not with their predecessor.
                ref readonly DrawItem item = ref view[i++];
                if (small) quads.Add(item);
                else Fill(ref instances[instanceCount++], item, lit ? view.light.Nearest(item.placement.position) : uint.MaxValue);
            }
            while (i < to && GoesWith(first, view[i], run.mirrored, small));
            run.count = i - run.item;
            // 0 tells Play to draw the mesh itself with instances.
            run.corners = small ? quads.corner - run.start : 0;
        }
    }

    void Fill(MeshInstances many, in DrawItem item, bool lit, int others)
    {
        // Also reserves a place for the items still to come, since the loop in FindRuns writes
        // single ones without checking. With 10 written, 1000 copies and 5 others, 1015 are
        // needed.
        int needed = instanceCount + many.count + others;
        if (instances.Length < needed) Array.Resize(ref instances, Math.Max(needed, instances.Length * 2));
        // A copy whose placement is swapped for each instance; tint and shadow setting stay those
        // of the item.
        DrawItem one = item;
        foreach (ref readonly Matrix placement in many.placements.span[..many.count])
        {
            one.placement = placement;
            Fill(ref instances[instanceCount++], one, lit ? drawn.light.Nearest(placement.position) : uint.MaxValue);
        }
    }

    /// <summary>
    /// Whether two items can share a call. Materials, blocks and sides are compared by reference,
    /// so equal values in separate objects still split a run. Gather uses the same test to find an
    /// element's like.
    /// </summary>
    static bool GoesWith(in DrawItem a, in DrawItem b, bool mirrored, bool small) =>
        a.instances is null && b.instances is null && a.onlyPass == b.onlyPass &&
        ReferenceEquals(a.material, b.material) && ReferenceEquals(a.block, b.block) && ReferenceEquals(a.sides, b.sides)
        && ((ReferenceEquals(a.mesh, b.mesh) && a.part == b.part) || (small && GlQuads.Takes(b.mesh)))
        && a.clip.Equals(b.clip) && IsMirrored(b.placement) == mirrored;

    /// <summary>Mirrored things show their triangles the other way round.</summary>
    static bool IsMirrored(in Matrix m) =>
        m.m00 * (m.m11 * m.m22 - m.m12 * m.m21) - m.m01 * (m.m10 * m.m22 - m.m12 * m.m20) + m.m02 * (m.m10 * m.m21 - m.m11 * m.m20) < 0;

    static void Fill(ref GlInstance one, in DrawItem item, uint lamps)
    {
        ref readonly Matrix m = ref item.placement;
        // The matrix's last row is left out. Order and sizes here must match the offsets in
        // PointAtInstances.
        one.row0 = new Vector4(m.m00, m.m01, m.m02, m.m03);
        one.row1 = new Vector4(m.m10, m.m11, m.m12, m.m13);
        one.row2 = new Vector4(m.m20, m.m21, m.m22, m.m23);
        one.tint = item.tint;
        // An item without a renderer keeps its shadows.
        one.lamps = item.renderer is { receivesShadows: false } ? GlInstance.WithoutShadows(lamps) : lamps;
    }

    /// <summary>
    /// Needs the uploads of Draw to be done. Small runs are one plain stretch of corners, others
    /// repeat a mesh part once an instance.
    /// </summary>
    void Play(in DrawItem item, in Run run)
    {
        int start = run.start, corners = run.corners, count = 1;
        if (corners > 0) quads.Bind();
        else
        {
            GlMesh mesh = Mesh(item.mesh);
            if (item.part >= item.mesh.partCount) return;
            // Each part ends where the next begins: with starts 0, 36, 60, part 1 begins at 36 and
            // has 24 corners.
            start = mesh.starts[item.part];
            corners = mesh.starts[item.part + 1] - start;
            if (corners == 0) return;
            count = run.count;
            // Bound before the instance pointers are set, because the vertex array stores them.
            gl.BindVertexArray(mesh.array);
            if (item.instances is null) PointAtInstances(run.start);
            else PointAtCopies(item, run.start);
        }
        Clip(item.clip);
        CutSides(item.sides);
        Shader shader = Usable(item.material.usedShader);
        for (int i = 0; i < shader.passes.Count; i++)
        {
            ShaderPass pass = shader.passes[i];
            // The number counts from 1: 3 draws just the pass at index 2, even a shadow pass,
            // while 0 draws all but shadow passes.
            if (item.onlyPass > 0 ? i != item.onlyPass - 1 : pass.isShadow) continue;
            if (Use(shader, pass, item.material, item.block, pass.isFixed ? pass.states : pass.states.For(item.material), run.mirrored)) DrawCorners(start, corners, count);
        }
    }

    uint rawBuffer;

    /// <summary>The copies' own data: converted placements, placements bit by bit, or nothing but their numbers.</summary>
    unsafe void PointAtCopies(in DrawItem item, int first)
    {
        NativeArray<Matrix> placements = item.instances.placements;
        bool isRaw = item.material.usedShader.takesRawInstances;
        if (placements is not null && !isRaw)
        {
            PointAtInstances(first);
            return;
        }
        // The vertex array may still have these switched on from an earlier draw with instances.
        for (uint i = 8; i < 13; i++) gl.DisableVertexAttribArray(i);
        StandStill(gl);
        if (placements is null) return;
        if (rawBuffer == 0) rawBuffer = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, rawBuffer);
        gl.BufferData<Matrix>(BufferTargetARB.ArrayBuffer, placements.span[..item.instances.count], BufferUsageARB.StreamDraw);
        for (uint column = 0; column < 4; column++)
        {
            gl.EnableVertexAttribArray(8 + column);
            // The integer variant hands the bits over unconverted. Attribute 8 reads bytes 0 to 15
            // of a placement, attribute 11 bytes 48 to 63.
            gl.VertexAttribIPointer(8 + column, 4, VertexAttribIType.UnsignedInt, (uint)sizeof(Matrix), (void*)(column * 16));
            gl.VertexAttribDivisor(8 + column, 1);
        }
    }

    /// <summary>Draw calls since the start, for measuring.</summary>
    internal int drawCalls { get; private set; }

    unsafe void DrawCorners(int start, int corners, int count)
    {
        // Counted per pass, so a run with two drawn passes adds 2.
        drawCalls++;
        // The offset is in bytes and an index has 4, so corner 36 lies at 144.
        gl.DrawElementsInstanced(PrimitiveType.Triangles, (uint)corners, DrawElementsType.UnsignedInt, (void*)(start * 4), (uint)count);
    }

    unsafe void PointAtInstances(int first)
    {
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, instanceBuffer);
        // The run's first instance is reached by moving the pointers, so every run sets them anew.
        nint at = first * sizeof(GlInstance);
        for (uint i = 8; i < 13; i++)
        {
            gl.EnableVertexAttribArray(i);
            // Three rows of four floats at 0, 16 and 32, then four bytes at 48 scaled to 0 to 1
            // for the tint, and four unscaled at 52 for the lamps.
            gl.VertexAttribPointer(i, 4, i < 11 ? VertexAttribPointerType.Float : VertexAttribPointerType.UnsignedByte, i == 11, (uint)sizeof(GlInstance), (void*)at);
            gl.VertexAttribDivisor(i, 1);
            at += i < 11 ? 16 : 4;
        }
    }

    void Clip(Rect clip)
    {
        // Only a rectangle with neither width nor height means no clipping.
        bool wanted = clip.width != 0 || clip.height != 0;
        if (wanted)
        {
            // Edges are rounded, not sizes, so that neighbours meet: one that ends at 10.6 and one
            // that begins there both use 11.
            int left = (int)MathF.Round(clip.xMin * clipShare), low = (int)MathF.Round(clip.yMin * clipShare);
            int width = (int)MathF.Round(clip.xMax * clipShare) - left, height = (int)MathF.Round(clip.yMax * clipShare) - low;
            // A negative size would become huge as an unsigned number.
            gl.Scissor(left, low, (uint)Math.Max(0, width), (uint)Math.Max(0, height));
        }
        if (wanted == clipping) return;
        clipping = wanted;
        if (wanted) gl.Enable(EnableCap.ScissorTest);
        else gl.Disable(EnableCap.ScissorTest);
    }

    // Some drivers cut by these sides even while that is switched off, so there are always some.
    static readonly Vector4[] everything = [new(0, 0, 0, 1), new(0, 0, 0, 1), new(0, 0, 0, 1), new(0, 0, 0, 1)];

    Vector4[] sides;

    /// <summary>Cuts what lies beyond the four sides of a turned rectangle; null cuts nothing.</summary>
    void CutSides(Vector4[] wanted)
    {
        // Compares the array, not its numbers, so these must not change while a Draw uses it.
        if (ReferenceEquals(sides, wanted)) return;
        if (sides is null || wanted is null)
            for (int i = 0; i < 4; i++) Switch(EnableCap.ClipDistance0 + i, wanted is not null);
        sides = wanted;
        UploadSides(wanted ?? everything);
    }

    unsafe void UploadSides(Vector4[] planes)
    {
        // This also binds the buffer to the general uniform target, which the next call fills.
        gl.BindBufferBase(BufferTargetARB.UniformBuffer, 1, sidesBuffer);
        // Reads four planes through a pointer, so a shorter array would be read past its end.
        fixed (Vector4* at = planes) gl.BufferData(BufferTargetARB.UniformBuffer, (nuint)(4 * sizeof(Vector4)), at, BufferUsageARB.StreamDraw);
    }

    void Apply(in PassStates s, bool mirrored)
    {
        PassStates next = s;
        // Swaps front (1) and back (2), while 0 still culls nothing. Done before the comparison,
        // so a mirrored run is not taken for an unmirrored one.
        if (mirrored && s.cull != 0) next.cull = 3 - s.cull;
        if (states == next) return;
        states = next;
        // One times the source plus zero times the target is plain overwriting, which needs no
        // blending.
        Switch(EnableCap.Blend, next.sourceBlend != 1 || next.targetBlend != 0);
        // The picture's own opacity adds up, so that targets can be shown over something else.
        gl.BlendFuncSeparate(Factor(next.sourceBlend), Factor(next.targetBlend), next.sourceBlend == 5 ? BlendingFactor.One : Factor(next.sourceBlend), Factor(next.targetBlend));
        gl.DepthMask(next.depthWrite);
        // OpenGL writes no depth while the test is off, so a pass that writes keeps it on even if
        // all passes the test (8).
        Switch(EnableCap.DepthTest, next.depthTest != 8 || next.depthWrite);
        gl.DepthFunc((DepthFunction)Test(next.depthTest));
        Switch(EnableCap.CullFace, next.cull != 0);
        gl.CullFace(next.cull == 1 ? TriangleFace.Front : TriangleFace.Back);
        // As with depth, marking needs the test switched on, even one that lets everything
        // through.
        Switch(EnableCap.StencilTest, next.stencilTest != 8 || next.stencilOperation != 0);
        gl.StencilFunc((StencilFunction)Test(next.stencilTest), next.stencil, (uint)next.stencilReadMask);
        gl.StencilMask((uint)next.stencilWriteMask);
        // Marks only where the stencil and depth tests both pass.
        gl.StencilOp(StencilOp.Keep, StencilOp.Keep, next.stencilOperation switch { 1 => StencilOp.Zero, 2 => StencilOp.Replace, _ => StencilOp.Keep });
        // Red is 8, green 4, blue 2 and opacity 1: 15 writes all, 14 leaves opacity alone.
        gl.ColorMask((next.colorMask & 8) != 0, (next.colorMask & 4) != 0, (next.colorMask & 2) != 0, (next.colorMask & 1) != 0);
        Switch(EnableCap.PolygonOffsetFill, next.depthOffset != 0);
        gl.PolygonOffset(next.depthOffset, next.depthOffset);
    }

    void Switch(EnableCap what, bool on)
    {
        if (on) gl.Enable(what);
        else gl.Disable(what);
    }

    /// <summary>
    /// 1 and numbers not listed give One. 5 with 10 is the usual mixing by opacity.
    /// </summary>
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
