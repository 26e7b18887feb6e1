namespace Engine;

/// <summary>A texture that cameras and image effects draw into. It always has a depth, with 8 stencil bits.</summary>
public sealed partial class RenderTarget : Texture
{
    static readonly List<RenderTarget> pool = new();

    bool lent;

    public RenderTarget(int width, int height, TargetFormat format = TargetFormat.Color, bool mipMaps = false)
    {
        Picture.CheckSize(width, height);
        this.width = width;
        this.height = height;
        this.format = format;
        this.mipMaps = mipMaps;
    }

    public override int width { get; }
    public override int height { get; }
    public TargetFormat format { get; }

    /// <summary>Smaller versions are made after each drawing, for sampling from afar.</summary>
    public bool mipMaps { get; }

    /// <summary>Samples a pixel, for smooth edges; 1 is none.</summary>
    public int antiAliasing { get; set; } = 1;

    /// <summary>How often something was drawn into it: an image effect that did not has passed its source on.</summary>
    internal int drawings;

    /// <summary>Forgets what it shows; the next drawing starts from the clear colour. The target itself stays.</summary>
    public void DiscardContents()
    {
        drawings++;
        Drawing.device?.Clear(this, default);
    }

    internal void Drawn() => drawings++;

    /// <summary>A target for a short time. Give it back with <see cref="GiveBack"/>; what it shows at first is undefined.</summary>
    public static RenderTarget Borrow(int width, int height, TargetFormat format = TargetFormat.Color)
    {
        RenderTarget found = pool.Find(t => !t.lent && !t.destroyed && t.width == width && t.height == height && t.format == format);
        if (found is null) pool.Add(found = new RenderTarget(width, height, format) { name = "temporary" });
        found.lent = true;
        found.smooth = true;
        found.repeated = false;
        return found;
    }

    public static void GiveBack(RenderTarget target)
    {
        if (target is null) return;
        if (!target.lent) throw new InvalidOperationException("'" + target.name + "' was not borrowed; end it with Destroy");
        target.lent = false;
        target.unusedSince = Clock.frameCount;
    }

    int unusedSince;

    /// <summary>Ends what nobody borrowed for a while.</summary>
    internal static void TidyPool()
    {
        const int frames = 120;
        for (int i = pool.Count - 1; i >= 0; i--)
        {
            RenderTarget target = pool[i];
            if (!target.destroyed && (target.lent || Clock.frameCount - target.unusedSince < frames)) continue;
            pool.RemoveAt(i);
            if (!target.destroyed) Life.EndNow(target);
        }
    }

    internal static void Reset() => pool.Clear();
}
