namespace Engine;

public abstract partial class Renderer
{
    [Stored("materials")] internal Material[] slots = [];

    /// <summary>The renderer's own values, or null. Only whole blocks are written, so drawing may hold on to it.</summary>
    internal MaterialBlock block;

    /// <summary>What is drawn when no material is set; null draws nothing.</summary>
    protected virtual Material defaultMaterial => null;

    /// <summary>The material of the first slot, or the default one.</summary>
    protected internal Material drawnMaterial => hasMaterial ? slots[0] : defaultMaterial;

    private protected bool hasMaterial => slots.Length > 0 && slots[0] is { destroyed: false };

    /// <summary>
    /// This renderer's own copy of its first material: the first reading makes it, and from then on
    /// <see cref="sharedMaterial"/> is that copy too. Taken out and put back, it is still this renderer's own.
    /// </summary>
    public Material material { get => Own(0); set => sharedMaterial = value; }

    /// <summary>The material itself; what is changed in it shows everywhere it is used.</summary>
    public Material sharedMaterial
    {
        get => drawnMaterial;
        set
        {
            if (slots.Length == 0) slots = new Material[1];
            slots[0] = value;
        }
    }

    /// <summary>Own copies of all materials, one a mesh part. Materials beyond the last part draw that part again.</summary>
    public Material[] materials
    {
        get
        {
            for (int i = 0; i < slots.Length; i++) Own(i);
            return (Material[])slots.Clone();
        }
        set => sharedMaterials = value;
    }

    public Material[] sharedMaterials
    {
        get => (Material[])slots.Clone();
        set => slots = (Material[])value.Clone();
    }

    Material Own(int slot)
    {
        Material shared = slot == 0 ? drawnMaterial : slots[slot];
        if (shared == null || ReferenceEquals(shared.madeFor, this)) return shared;
        if (slots.Length == 0) slots = new Material[1];
        slots[slot] = (Material)shared.CopyAsset();
        slots[slot].madeFor = this;
        return slots[slot];
    }

    /// <summary>Fills the caller's block with this renderer's values.</summary>
    public void GetBlock(MaterialBlock into)
    {
        if (block is null) into.Clear();
        else into.values.CopyFrom(block.values);
    }

    /// <summary>Takes over a copy of the values, for all slots. An empty block or null gives the materials their say back.</summary>
    public void SetBlock(MaterialBlock values)
    {
        if (values is null || values.isEmpty) { block = null; return; }
        block ??= new MaterialBlock();
        block.values.CopyFrom(values.values);
    }

    static readonly int lightmapName = PropertyName.Id("_Lightmap"), lightmapPlaceName = PropertyName.Id("_LightmapPlace");
    MaterialBlock paintedBlock;

    /// <summary>Its own values, with the light that was painted for it.</summary>
    MaterialBlock DrawnBlock()
    {
        if ((uint)lightmapIndex >= (uint)Surroundings.lightmaps.Count || Surroundings.lightmaps[lightmapIndex] is not { } light || light.color == null) return block;
        paintedBlock ??= new MaterialBlock();
        GetBlock(paintedBlock);
        paintedBlock.SetTexture(lightmapName, light.color);
        paintedBlock.SetVector(lightmapPlaceName, lightmapScaleOffset);
        return paintedBlock;
    }

    /// <summary>Adds a mesh with all its materials. Those beyond the last part draw that part again, as flat shadows do.</summary>
    private protected void AddMesh(DrawCollector into, Mesh mesh, in Matrix placement)
    {
        MaterialBlock values = lightmapIndex < 0 ? block : DrawnBlock();
        for (int i = 0; i < slots.Length; i++)
            if (slots[i] != null) into.Add(this, mesh, Math.Min(i, mesh.partCount - 1), slots[i], placement, values);
    }

    public bool hasBlock => block is not null;
}
