namespace Engine;

/// <summary>A shader with values for its names. Setting a name that the shader does not declare is no error.</summary>
public sealed partial class Material : ValueSetOwner
{
    static readonly int colorName = PropertyName.Id("_Color"), textureName = PropertyName.Id("_MainTex");

    readonly Dictionary<string, string> tags = new();
    readonly HashSet<string> keywords = new();
    int queue = -1;

    /// <summary>The one renderer that this copy belongs to, if it is one.</summary>
    internal Renderer madeFor;

    public Material(Shader shader) { this.shader = shader; name = shader == null ? "material" : shader.name; }

    /// <summary>With the shader of this name. When there is none, that is logged and the clean lit one draws.</summary>
    public Material(string shader) : this(Shader.Find(shader))
    {
        if (this.shader is null) Log.Error("There is no shader '" + shader + "'; the clean lit one draws in its place");
    }

    /// <summary>Null draws with the clean lit shader.</summary>
    public Shader shader { get; set; }

    internal Shader usedShader => shader is null || shader.destroyed ? Shader.lit : shader;

    public Color color { get => GetColor(colorName); set => SetColor(colorName, value); }
    public Texture mainTexture { get => GetTexture(textureName); set => SetTexture(textureName, value); }

    /// <summary>The shader's place in the drawing order, unless it is set here; -1 gives it back to the shader.</summary>
    public int renderQueue { get => queue >= 0 ? queue : usedShader.renderQueue; set => queue = value; }

    public int passCount => usedShader.passCount;

    /// <summary>Whether the shader declares this name. Callers skip materials without it.</summary>
    public bool HasProperty(int id) => usedShader.HasProperty(id);
    public bool HasProperty(string name) => usedShader.HasProperty(PropertyName.Id(name));

    public string GetTag(string name) => tags.TryGetValue(name, out string own) ? own : usedShader.GetTag(name);
    public void SetTag(string name, string value) => tags[name] = value;

    public void EnableKeyword(string keyword)
    {
        if (keywords.Add(keyword)) keywordVersion++;
        if (usedShader.switches.TryGetValue(keyword, out int value)) SetFloat(value, 1);
    }

    public void DisableKeyword(string keyword)
    {
        if (keywords.Remove(keyword)) keywordVersion++;
        if (usedShader.switches.TryGetValue(keyword, out int value)) SetFloat(value, 0);
    }

    public bool IsKeywordEnabled(string keyword) => keywords.Contains(keyword);
    public IReadOnlyCollection<string> enabledKeywords => keywords;
    internal int keywordVersion { get; private set; }

    /// <summary>Own value, then the shader's default; a name that the shader does not declare has the global value.</summary>
    private protected override bool Find(int id, out ShaderValue value) =>
        values.TryGet(id, out value) || usedShader.defaults.TryGet(id, out value) || Shader.global.values.TryGet(id, out value);

    /// <summary>Takes shader, values, keywords, tags and queue of another material.</summary>
    public void CopyFrom(Material other)
    {
        shader = other.shader;
        queue = other.queue;
        values.CopyFrom(other.values);
        keywords.Clear();
        keywords.UnionWith(other.keywords);
        keywordVersion++;
        tags.Clear();
        foreach ((string tag, string value) in other.tags) tags[tag] = value;
    }

    protected internal override EngineObject CopyAsset()
    {
        var copy = new Material(shader) { name = name };
        copy.CopyFrom(this);
        return copy;
    }
}
