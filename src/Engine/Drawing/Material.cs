namespace Engine;

/// <summary>A shader with values for its names.</summary>
public sealed partial class Material : ValueSetOwner
{
    public Material(Shader shader) { this.shader = shader; name = shader == null ? "material" : shader.name; }

    public Shader shader { get; set; }

    public Color color { get => GetColor("_Color"); set => SetColor("_Color", value); }

    /// <summary>The value set here, or the shader's default.</summary>
    public Color GetColor(string name) => values.TryGet(PropertyName.Id(name), out object v) && v is Vector4 color ? color : Color.white;

    protected internal override EngineObject CopyAsset()
    {
        var copy = new Material(shader) { name = name };
        copy.values.CopyFrom(values);
        return copy;
    }
}
