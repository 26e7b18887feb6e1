namespace DovoriDozezoriEnter;

/// <summary>Freezes the meshes below it as they are and lets that picture fade. Nothing of it becomes an object.</summary>
public partial class GhostEffect : Component
{
    static int m_DefaultLayer = -1;

    /// <summary>One for all pictures.</summary>
    static MaterialBlock m_MaterialPropertyBlock;

    public Shader m_Shader;
    List<GhostObject> m_GhostShadowList = new();
    public List<SkinnedMeshRenderer> m_SkinnedMeshRendererList = new();
    List<MeshRenderer> m_MeshFilterList = new();
    Material m_GhostMaterial;

    Material ghostMaterial
    {
        get
        {
            if (m_GhostMaterial == null && m_Shader != null) m_GhostMaterial = new Material(m_Shader);
            return m_GhostMaterial;
        }
    }

    public override void OnEnable()
    {
        m_DefaultLayer = LayerMask.NameToLayer("Default");
        m_MaterialPropertyBlock = new MaterialBlock();
        if (ghostMaterial != null) return;
        Log.Error($"[GhostEffect](OnEnable) ghostMaterial is null:[{gameObject.name}]");
        enabled = false;
    }

    public override void OnDisable() => CleanUp();

    public void McachedSkinnedMeshRenderer(SkinnedMeshRenderer renderer) => m_SkinnedMeshRendererList = [renderer];

    public void CreateGhostEffectObject(Color color, float fresnelStrength, float fresnelColorStrength, float alpha, float fadeoutTime, float mainTexStrength)
    {
        var ghost = new GhostObject
        {
            color = color, fresnelStrength = fresnelStrength, totalTime = fadeoutTime, remainingTime = fadeoutTime,
            originFresnelColorStrength = fresnelColorStrength, originAlpha = alpha, originMainTexStrength = mainTexStrength,
        };
        // Kept: with its own picture only what does not bend is shown, a weapon say.
        if (mainTexStrength <= 0) ghost.meshInfoList.AddRange(Bake());
        if (m_MeshFilterList.Count == 0) m_MeshFilterList.AddRange(GetComponentsInChildren<MeshRenderer>());
        foreach (MeshRenderer part in m_MeshFilterList)
            if (part != null && part.sharedMesh != null) ghost.meshInfoList.Add(new MeshInfo { mesh = part.sharedMesh, matrix = part.transform.localToWorld, isSharedMesh = true });
        m_GhostShadowList.Add(ghost);
    }

    IEnumerable<MeshInfo> Bake()
    {
        foreach (SkinnedMeshRenderer skin in m_SkinnedMeshRendererList)
        {
            if (skin.sharedMesh == null)
            {
                Log.Error("[GhostEffect]CreateGhostShadowObj mesh null!");
                continue;
            }
            var baked = new Mesh { name = "Ghost" };
            skin.BakeMesh(baked);
            yield return new MeshInfo { mesh = baked, matrix = Matrix.Pose(skin.transform.position, skin.transform.rotation, Vector3.one) };
        }
    }

    public override void Update()
    {
        for (int i = 0; i < m_GhostShadowList.Count;)
            if (m_GhostShadowList[i].Update(ghostMaterial))
            {
                DestroyGhostShadowObj(m_GhostShadowList[i]);
                m_GhostShadowList.RemoveAt(i);
            }
            else i++;
    }

    public void DestroyGhostShadowObj(GhostObject ghost)
    {
        foreach (MeshInfo info in ghost.meshInfoList)
            if (!info.isSharedMesh) Destroy(info.mesh);
    }

    public void CleanUp()
    {
        foreach (GhostObject ghost in m_GhostShadowList) DestroyGhostShadowObj(ghost);
        m_MeshFilterList.Clear();
        m_GhostShadowList.Clear();
    }
}
