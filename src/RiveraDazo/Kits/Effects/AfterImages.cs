/*
 * Makes fading pictures of a body and draws them without creating scene objects.
 * CreateGhostEffectObject collects the renderers, freezes the visible ones into a GhostObject and
 * puts it in a list; Update draws each entry and drops those that have faded. Bent meshes are
 * baked into new ones that the picture owns and that are destroyed with it, while rigid meshes are
 * borrowed from the scene. Disabling the component ends all pictures at once.
 */
namespace RiveraDazo.Kits;

/// <summary>Freezes the meshes below it as they are and lets that picture fade. Nothing of it becomes an object.</summary>
public abstract partial class AfterImages : Component
{
    static int m_DefaultLayer = -1;

    /// <summary>One for all pictures.</summary>
    static MaterialBlock m_MaterialPropertyBlock;

    public Shader m_Shader;
    [NotStored] public List<GhostObject> m_GhostShadowList = new();
    /// <summary>
    /// Both lists are filled by the first picture and kept until CleanUp. A renderer added in
    /// between is not seen, unless its list was still empty.
    /// </summary>
    public List<SkinnedMeshRenderer> m_SkinnedMeshRendererList = new();
    readonly List<MeshRenderer> m_MeshFilterList = new();
    Material m_GhostMaterial;

    Material ghostMaterial
    {
        get
        {
            // Made on first use and then kept; stays null without a shader, which makes OnEnable
            // switch the component off.
            if (m_GhostMaterial == null && m_Shader != null) m_GhostMaterial = new Material(m_Shader);
            return m_GhostMaterial;
        }
    }

    protected virtual IEnumerable<SkinnedMeshRenderer> FindSkins() => GetComponentsInChildren<SkinnedMeshRenderer>(true);

    /// <summary>Whether bodies that bend are shown with their own pictures, too.</summary>
    protected virtual bool bendsWithPicture => true;

    public override void OnEnable()
    {
        m_DefaultLayer = LayerMask.NameToLayer("Default");
        m_MaterialPropertyBlock = new MaterialBlock();
        if (ghostMaterial != null) return;
        Log.Error($"[GhostEffect](OnEnable) ghostMaterial is null:[{gameObject.name}]");
        enabled = false;
    }

    public override void OnDisable() => CleanUp();

    /// <param name="mainTexStrength">Above 0 each mesh keeps its own picture; otherwise all that bend become one mesh.</param>
    public void CreateGhostEffectObject(Color color, float fresnelStrength, float fresnelColorStrength, float alpha, float fadeoutTime, float mainTexStrength)
    {
        // Also what is hidden now: another skin may be worn later.
        if (m_SkinnedMeshRendererList.Count == 0) m_SkinnedMeshRendererList.AddRange(FindSkins());
        if (m_MeshFilterList.Count == 0) m_MeshFilterList.AddRange(GetComponentsInChildren<MeshRenderer>(true));
        var ghost = new GhostObject
        {
            color = color, fresnelStrength = fresnelStrength, totalTime = fadeoutTime, remainingTime = fadeoutTime,
            originFresnelColorStrength = fresnelColorStrength, originAlpha = alpha, originMainTexStrength = mainTexStrength,
        };
        // Without textures the bent meshes are shown whatever bendsWithPicture says; it counts
        // only when each keeps its own. The rigid parts below are added in both cases.
        if (mainTexStrength <= 0) Combine(ghost.meshInfoList);
        else if (bendsWithPicture) ghost.meshInfoList.AddRange(Bake());
        foreach (MeshRenderer part in m_MeshFilterList)
            if (IsSeen(part) && part.sharedMesh != null) ghost.meshInfoList.Add(new MeshInfo { mesh = part.sharedMesh, matrix = part.transform.localToWorld, isSharedMesh = true, material = part.sharedMaterial });
        m_GhostShadowList.Add(ghost);
    }

    /// <summary>
    /// The null test comes first because the lists are kept, and a renderer in them may have been
    /// destroyed since.
    /// </summary>
    static bool IsSeen(Renderer part) => part != null && part.enabled && part.gameObject.activeInHierarchy;

    /// <summary>
    /// Runs only as it is walked, and each walk bakes new meshes. Whoever walks it must see that
    /// they are destroyed.
    /// </summary>
    IEnumerable<MeshInfo> Bake()
    {
        foreach (SkinnedMeshRenderer skin in m_SkinnedMeshRendererList)
        {
            if (!IsSeen(skin)) continue;
            if (skin.sharedMesh == null)
            {
                Log.Error("[GhostEffect]CreateGhostShadowObj mesh null!");
                continue;
            }
            var baked = new Mesh { name = "Ghost" };
            skin.BakeMesh(baked);
            // Only position and rotation are taken from the transform; its scale is left out here.
            yield return new MeshInfo { mesh = baked, matrix = Matrix.Pose(skin.transform.position, skin.transform.rotation, Vector3.one), material = skin.sharedMaterial };
        }
    }

    void Combine(List<MeshInfo> into)
    {
        // Stored as an array because it is walked twice. A second call of Bake would make other
        // meshes, and the first ones would never be destroyed.
        MeshInfo[] poses = [.. Bake()];
        if (poses.Length == 0) return;
        var all = new Mesh { name = "Ghost" };
        // One entry for each part of each mesh: two bodies with 2 and 1 parts give three entries.
        all.CombineMeshes([.. poses.SelectMany(p => Enumerable.Range(0, p.mesh.partCount).Select(part => (p.mesh, part, p.matrix)))]);
        foreach (MeshInfo pose in poses) Destroy(pose.mesh);
        // The poses' matrices went into the combining, so the mesh is drawn with none of its own.
        into.Add(new MeshInfo { mesh = all, matrix = Matrix.identity });
    }

    public override void Update()
    {
        // The index stands still after a removal: when entry 0 goes, entry 1 moves to 0 and would
        // otherwise miss its drawing in this frame.
        for (int i = 0; i < m_GhostShadowList.Count;)
            if (m_GhostShadowList[i].Update(ghostMaterial))
            {
                DestroyGhostShadowObj(m_GhostShadowList[i]);
                m_GhostShadowList.RemoveAt(i);
            }
            else i++;
    }

    /// <summary>
    /// Frees the meshes only; taking the picture off the list is left to the caller.
    /// </summary>
    public void DestroyGhostShadowObj(GhostObject ghost)
    {
        foreach (MeshInfo info in ghost.meshInfoList)
            if (!info.isSharedMesh) Destroy(info.mesh);
    }

    public void CleanUp()
    {
        foreach (GhostObject ghost in m_GhostShadowList) DestroyGhostShadowObj(ghost);
        m_GhostShadowList.Clear();
        // Emptied so that the next picture searches for the renderers again.
        m_MeshFilterList.Clear();
        m_SkinnedMeshRendererList.Clear();
    }
}
