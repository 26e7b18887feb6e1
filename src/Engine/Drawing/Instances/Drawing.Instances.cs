namespace Engine;

public static partial class Drawing
{
    internal static readonly List<MeshInstances> lasting = new();

    // Those of one frame; the later ones are free for the next.
    static readonly List<MeshInstances> brief = new();
    static int briefCount;

    /// <summary>Draws a mesh at many places with one call, in this frame only.</summary>
    /// <param name="bounds">Where all of them lie; null: always drawn.</param>
    public static void DrawInstances(Mesh mesh, int part, Material material, ReadOnlySpan<Matrix> placements, MaterialBlock block = null,
        int layer = 0, bool castsShadows = false, Camera camera = null, Bounds? bounds = null)
    {
        if (mesh == null || material == null || placements.Length == 0) return;
        MeshInstances one = NextBrief();
        one.Reuse(placements);
        (one.mesh, one.part, one.material, one.layer, one.castsShadows, one.camera, one.bounds) = (mesh, part, material, layer, castsShadows, camera, bounds);
        (one.isOnlyShadow, one.block) = (false, null);
        if (block is null) return;
        // Callers reuse their block for the next draw.
        one.block = new MaterialBlock();
        one.block.values.CopyFrom(block.values);
    }

    /// <summary>Draws copies that the shader places by itself, in this frame only.</summary>
    /// <param name="mesh">What is drawn.</param>
    /// <param name="part">Of the mesh.</param>
    /// <param name="material">What it is drawn with.</param>
    /// <param name="count">How many copies; the shader knows each by its number.</param>
    /// <param name="block">Where their data stands. It is read when the frame is drawn, not copied.</param>
    /// <param name="layer">Where cameras look for them.</param>
    /// <param name="bounds">Where all of them lie; null: always drawn.</param>
    /// <param name="shadows">By the pass that the shader has for them.</param>
    public static void DrawInstances(Mesh mesh, int part, Material material, int count, MaterialBlock block, int layer = 0, Bounds? bounds = null, ShadowCasting shadows = ShadowCasting.Off)
    {
        if (mesh == null || material == null || count == 0) return;
        MeshInstances one = NextBrief();
        one.Reuse(count);
        (one.mesh, one.part, one.material, one.layer, one.camera, one.bounds, one.block) = (mesh, part, material, layer, null, bounds, block);
        (one.castsShadows, one.isOnlyShadow) = (shadows != ShadowCasting.Off, shadows == ShadowCasting.ShadowsOnly);
    }

    static MeshInstances NextBrief()
    {
        if (briefCount == brief.Count) brief.Add(new MeshInstances(0));
        return brief[briefCount++];
    }

    static void CollectInstances(DrawView view)
    {
        for (int i = 0; i < lasting.Count + briefCount; i++)
        {
            MeshInstances one = Instances(i);
            if (one.isOnlyShadow || !IsSeen(one, view, view.layers)) continue;
            view.collector.Add(one.item);
            AddUnits(view, null, null, view.collector.count - 1, Distance(view, one.bounds?.center ?? view.collector.eye));
        }
    }

    static void CollectInstanceShadows(DrawView shadow, int layers)
    {
        for (int i = 0; i < lasting.Count + briefCount; i++)
        {
            MeshInstances one = Instances(i);
            if (!one.castsShadows || !IsSeen(one, shadow, layers) || one.material.renderQueue > Shader.LastOpaqueQueue) continue;
            // Only their shader knows where copies without placements are.
            if (one.placements is not null || one.material.usedShader.shadowPass > 0) shadow.collector.Add(one.item);
        }
    }

    static MeshInstances Instances(int i) => i < lasting.Count ? lasting[i] : brief[i - lasting.Count];

    static bool IsSeen(MeshInstances one, DrawView view, int layers) =>
        one.isShown && view.camera is not null && (one.camera is null || one.camera == view.camera) && (layers & 1 << one.layer) != 0 && (one.bounds is not { } box || view.Sees(box));

    static void ForgetInstances()
    {
        foreach (MeshInstances one in lasting.ToArray()) one.Dispose();
        foreach (MeshInstances one in brief) one.Dispose();
        brief.Clear();
        briefCount = 0;
    }
}
