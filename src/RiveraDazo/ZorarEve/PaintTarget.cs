namespace ZorarEve;

/// <summary>
/// Ground that keeps the paint which falls on it: a channel for each team, in a picture laid over the mesh by its second texture
/// coordinates. The picture is made in memory, so anybody may ask at any time whose colour lies somewhere.
/// </summary>
public partial class PaintTarget : Component
{
    /// <summary>Layer 13: ground that can be asked for its colour.</summary>
    public const int PaintableLayers = 1 << 13;

    public TextureSize paintTextureSize = TextureSize.Texture256x256;
    public bool SetupOnStart = true;

    /// <summary>Draws all that waits in each frame, not only the next few.</summary>
    public bool PaintAllSplats = true;
    public PaintDebug debugTexture;

    /// <summary>Red, green, blue and opacity belong to the teams 1 to 4.</summary>
    [NotStored] public Picture splatTex;

    /// <summary>All materials can show paint.</summary>
    [NotStored] public bool validTarget;

    /// <summary>Only then a ray finds out where on the picture it arrived.</summary>
    [NotStored] public bool bHasMeshCollider;
    [NotStored] public List<Paint> m_Splats = new();
    [NotStored] public bool setupComplete;
    [NotStored] public Renderer paintRenderer;

    SurfaceMap map;
    Matrix mapped;

    public override void Start()
    {
        SetupOnStart = true;
        paintRenderer = GetComponent<Renderer>();
        for (int team = 1; team <= 4; team++) paintRenderer.material.SetColor(ColorOf(team), GameManager.Instance.GetTeamColor(team));
        CheckValid();
        SetupPaint();
    }

    public override void Update()
    {
        do PaintSplats();
        while (PaintAllSplats && validTarget && m_Splats.Count > 0);
    }

    static string ColorOf(int team) => "_SplatColor" + team;

    public void CheckValid()
    {
        validTarget = Array.TrueForAll(paintRenderer.sharedMaterials, m => m.shader.name.Contains("Paint"));
        bHasMeshCollider = validTarget && GetComponent<MeshCollider>() != null;
    }

    public void SetupPaint()
    {
        if (GetComponent<MeshRenderer>().Exists(out MeshRenderer shown) && shown.sharedMesh.GetUVs(1).Length == 0) LayFlat(shown);
        CreateTextures();
        RenderTextures();
        setupComplete = true;
        ClearPaint();
    }

    /// <summary>Ground without second coordinates gets its places seen from above.</summary>
    void LayFlat(MeshRenderer shown)
    {
        Mesh mesh = shown.mesh;
        Bounds all = mesh.bounds;
        mesh.SetUVs(1, Array.ConvertAll(mesh.vertices, v => new Vector4((v.x - all.min.x) / all.size.x, (v.z - all.min.z) / all.size.z, 0, 0)));
        if (GetComponent<MeshCollider>().Exists(out MeshCollider ground)) ground.mesh = mesh;
    }

    public void CreateTextures()
    {
        int size = (int)paintTextureSize;
        splatTex = new Picture(size, size);
        foreach (Material material in paintRenderer.materials)
        {
            material.SetTexture("_SplatTex", splatTex);
            material.SetVector("_SplatTexSize", new Vector4(size, size, 0, 0));
        }
    }

    /// <summary>Finds out where the texels lie, again after the object has moved.</summary>
    public void RenderTextures()
    {
        mapped = transform.localToWorld;
        map = new SurfaceMap(GetComponent<MeshRenderer>().sharedMesh, mapped, (int)paintTextureSize);
        if (debugTexture != PaintDebug.none) paintRenderer.material.mainTexture = debugTexture == PaintDebug.splatTex ? splatTex : map.Show();
    }

    public void ClearPaint()
    {
        if (!setupComplete) return;
        splatTex.raw.Clear();
        splatTex.Apply();
    }
}
