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
        if (briefCount == brief.Count) brief.Add(new MeshInstances(placements.Length));
        MeshInstances one = brief[briefCount++];
        one.Reuse(placements);
        (one.mesh, one.part, one.material, one.layer, one.castsShadows, one.camera, one.bounds) = (mesh, part, material, layer, castsShadows, camera, bounds);
        one.block = null;
        if (block is null) return;
        // Callers reuse their block for the next draw.
        one.block = new MaterialBlock();
        one.block.values.CopyFrom(block.values);
    }

    static void CollectInstances(DrawView view)
    {
        for (int i = 0; i < lasting.Count + briefCount; i++)
        {
            MeshInstances one = Instances(i);
            if (!IsSeen(one, view, view.layers)) continue;
            view.collector.Add(one.item);
            AddUnits(view, null, null, view.collector.count - 1, Distance(view, one.bounds?.center ?? view.collector.eye));
        }
    }

    static void CollectInstanceShadows(DrawView shadow, int layers)
    {
        for (int i = 0; i < lasting.Count + briefCount; i++)
        {
            MeshInstances one = Instances(i);
            // Copies that a shader places by itself are nowhere for the sun.
            if (one.castsShadows && one.placements is not null && IsSeen(one, shadow, layers) && one.material.renderQueue <= Shader.LastOpaqueQueue) shadow.collector.Add(one.item);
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
