namespace Engine;

/// <summary>What one camera shows, ready to be drawn: a stretch of the draw list, which tests read and the device plays.</summary>
public sealed class DrawView
{
    internal readonly DrawCollector collector = new();
    internal readonly DrawUnits opaque = new(), rest = new();
    internal readonly Plane[] planes = new Plane[6];
    internal int[] order = new int[64];
    internal int count;
    internal Matrix worldToCamera, projection;
    internal int layers;

    /// <summary>Nobody draws it, so its list is made only when somebody reads it.</summary>
    internal bool isUnlisted;

    internal readonly SceneLight light = new();

    /// <summary>What throws shadows into this picture, seen from the sun; null without shadows.</summary>
    internal DrawView shadow;
    internal DrawView shadowView;

    /// <summary>Null for the overlays that follow all cameras.</summary>
    public Camera camera { get; internal set; }

    /// <summary>Null for the screen.</summary>
    public RenderTarget target { get; internal set; }

    /// <summary>The part of the target that is drawn on, in its pixels.</summary>
    public Rect pixels { get; internal set; }
    public CameraClear clear { get; internal set; }
    public Color background { get; internal set; }

    /// <summary>What is drawn behind everything, or null.</summary>
    public Material sky { get; internal set; }

    /// <summary>How many items, from the first, come before the sky.</summary>
    public int opaqueCount { get; internal set; }

    /// <summary>Everything that is drawn, in this order.</summary>
    public IReadOnlyList<DrawItem> items
    {
        get
        {
            var all = new DrawItem[count];
            for (int i = 0; i < count; i++) all[i] = this[i];
            return all;
        }
    }

    internal ref readonly DrawItem this[int i] => ref collector.items[order[i]];

    /// <summary>Draws an item as a shadow: by its shader's own pass for that, or with this material.</summary>
    internal void Shade(int i, Material material)
    {
        ref DrawItem item = ref collector.items[order[i]];
        item.onlyPass = item.material.usedShader.shadowPass;
        if (item.onlyPass == 0) (item.material, item.block) = (material, null);
    }

    internal bool Sees(in Bounds box)
    {
        Vector3 c = box.center, e = box.extents;
        foreach (ref readonly Plane p in planes.AsSpan())
        {
            Vector3 n = p.normal;
            float reach = MathF.Abs(n.x) * e.x + MathF.Abs(n.y) * e.y + MathF.Abs(n.z) * e.z;
            if (n.x * c.x + n.y * c.y + n.z * c.z + p.distance < -reach) return false;
        }
        return true;
    }

    internal void Clear()
    {
        isUnlisted = false;
        collector.Clear();
        count = 0;
        opaque.Clear();
        rest.Clear();
        if (shadow is null) shadowView?.Clear();
    }

    /// <summary>For one that is not needed any more: it would keep the pictures of a closed game on the device.</summary>
    internal void Forget()
    {
        (shadow, camera, collector.camera, target, sky) = (null, null, null, null, null);
        Clear();
    }

    internal void Arrange()
    {
        if (order.Length < collector.count) order = new int[collector.items.Length];
        count = 0;
        Emit(opaque, true);
        opaqueCount = count;
        Emit(rest, false);
    }

    /// <summary>For steps that were written down: nothing is sorted, and nothing waits for the sky.</summary>
    internal void ArrangeAsAdded()
    {
        if (order.Length < collector.count) order = new int[collector.items.Length];
        for (count = 0; count < collector.count; count++) order[count] = count;
        opaqueCount = count;
    }

    void Emit(DrawUnits units, bool opaque)
    {
        units.Sort();
        for (int i = 0; i < units.count; i++)
        {
            DrawUnits.Unit unit = units[i];
            if (unit.group is { } group) Emit(opaque ? group.opaque : group.rest, opaque);
            else
                for (int k = 0; k < unit.count; k++) order[count++] = unit.first + k;
        }
    }
}
