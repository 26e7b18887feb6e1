namespace Engine;

/// <summary>
/// One mesh drawn many times in one call, in every frame until it is disposed. Either each copy has a placement here, or the
/// shader finds the copies' own data by their numbers, in a block value such as "_InstanceData".
/// </summary>
public sealed class MeshInstances : IDisposable
{
    public Mesh mesh;
    public int part;
    public Material material;

    /// <summary>Wins over the material's values; may be null.</summary>
    public MaterialBlock block;

    public int layer;

    /// <summary>Where all of them lie together. Without it they are always drawn.</summary>
    public Bounds? bounds;

    public bool castsShadows;

    /// <summary>No camera sees the copies themselves.</summary>
    public bool isOnlyShadow;

    /// <summary>Shows the other side of the triangles.</summary>
    public bool isInsideOut;

    /// <summary>The only one that shows them; null: all that show the layer.</summary>
    public Camera camera;

    /// <summary>
    /// Written in place, by jobs too. The bits arrive unchanged at shaders that say "instances raw", so other things than
    /// numbers may travel here. Null when the shader needs no placements.
    /// </summary>
    public NativeArray<Matrix> placements { get; private set; }

    int _count;

    /// <summary>How many are drawn. With placements there may be no more than these.</summary>
    public int count
    {
        get => _count;
        set => _count = placements is not null && value > placements.length
            ? throw new ArgumentOutOfRangeException(nameof(value), value, "There is room for " + placements.length) : value;
    }

    /// <param name="mesh">What is drawn.</param>
    /// <param name="material">What it is drawn with.</param>
    /// <param name="capacity">How many placements fit; 0 for copies that the shader places by itself.</param>
    public MeshInstances(Mesh mesh, Material material, int capacity = 0) : this(capacity)
    {
        (this.mesh, this.material) = (mesh, material);
        Drawing.lasting.Add(this);
    }

    internal MeshInstances(int capacity) => placements = capacity > 0 ? new NativeArray<Matrix>(capacity, isCleared: false) : null;

    internal bool isShown => _count > 0 && mesh != null && material != null && placements is not { isFreed: true };

    internal DrawItem item => new() { mesh = mesh, part = part, material = material, block = block, placement = Matrix.identity, tint = Color.white, instances = this };

    /// <summary>Takes the place of the last frame's draws.</summary>
    internal void Reuse(ReadOnlySpan<Matrix> from)
    {
        if (placements is null || placements.length < from.Length)
        {
            placements?.Dispose();
            placements = new NativeArray<Matrix>(Math.Max(from.Length, 64), isCleared: false);
        }
        from.CopyTo(placements.span);
        _count = from.Length;
    }

    internal void Reuse(int copies)
    {
        placements?.Dispose();
        placements = null;
        _count = copies;
    }

    public void Dispose()
    {
        Drawing.lasting.Remove(this);
        placements?.Dispose();
        _count = 0;
    }
}
