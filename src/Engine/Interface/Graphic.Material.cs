namespace Engine;

public abstract partial class Graphic
{
    static readonly List<IMaterialEffect> materialEffects = new();
    static Material _defaultMaterial;

    [Stored("material")] Material _material;

    Material _drawnMaterial, masked;
    MaterialBlock block;
    bool materialStale = true, maskingStale = true;
    int _maskDepth;

    /// <summary>Set by the mask on this object: takes its mark out of the stencil after the last child.</summary>
    internal Material closingMaterial;

    /// <summary>What graphics without a material of their own are drawn with.</summary>
    public static Material defaultMaterial => _defaultMaterial ??= new Material("Interface");

    /// <summary>Reading it never makes a copy; setting null gives the default one back.</summary>
    public virtual Material material
    {
        get => _material != null ? _material : defaultMaterial;
        set
        {
            if (_material == value) return;
            _material = value;
            SetMaterialDirty();
        }
    }

    /// <summary>The picture on its mesh; null leaves the material's own.</summary>
    public virtual Texture mainTexture => null;

    /// <summary>The material with masks and effects applied, as last drawn.</summary>
    public Material drawnMaterial => _drawnMaterial;

    /// <summary>How many masks cut this graphic.</summary>
    protected int maskDepth
    {
        get
        {
            if (!maskingStale) return _maskDepth;
            maskingStale = false;
            return _maskDepth = _maskable ? Mask.DepthAbove(transform) : 0;
        }
    }

    /// <summary>Whether a working mask stands on this very object: then the mask decides about the stencil.</summary>
    protected bool isMask => GetComponent<Mask>() is { } mask && mask.isActiveAndEnabled;

    /// <summary>The material that shows this graphic only inside the masks above.</summary>
    public virtual Material GetMaskedMaterial(Material baseMaterial)
    {
        if (maskDepth == 0 || isMask) return baseMaterial;
        int inside = (1 << maskDepth) - 1;
        return KeepMasked(StencilMaterials.Add(baseMaterial, inside, StencilOperation.Keep, StencilCompare.Equal, inside, 0));
    }

    /// <summary>Holds a material from <see cref="StencilMaterials"/> until the next one, and gives the one before back.</summary>
    protected Material KeepMasked(Material next)
    {
        Material before = masked;
        masked = next;
        if (before is not null) StencilMaterials.Remove(before);
        return next;
    }

    void ReleaseMasking()
    {
        KeepMasked(null);
        maskingStale = materialStale = true;
    }

    /// <summary>Masks above appeared, vanished or changed.</summary>
    internal void MaskingChanged()
    {
        maskingStale = true;
        SetMaterialDirty();
    }

    void BuildMaterial()
    {
        materialStale = false;
        Material shown = GetMaskedMaterial(material);
        if (shown != masked) KeepMasked(null);
        GetComponents(materialEffects);
        foreach (IMaterialEffect effect in materialEffects)
            if (effect is Component { isActiveAndEnabled: true }) shown = effect.ModifyMaterial(shown);
        materialEffects.Clear();
        _drawnMaterial = shown;

        Texture texture = mainTexture;
        block = texture == null ? null : texture.block;
    }
}
