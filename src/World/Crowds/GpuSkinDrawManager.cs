/// <summary>Makes a flock of copies of a skinned model and draws each of its meshes once for all of them; the shader bends the bones.</summary>
public class GpuSkinDrawManager : Component
{
    public static int tankSize = 10;

    public GameObject fishPrefab;
    public int numFish = 2;
    [NotStored] public GameObject[] allFish = [];
    [NotStored] public Vector3 goalPos;

    /// <summary>The top of the skeleton.</summary>
    public Transform rootBone;
    public GPUAnimConfiguration gpuAnimConfig;

    /// <summary>The baked movements: three pixels a bone, a row a frame.</summary>
    public Texture animaTex;
    public GameObject sourcePrefab;
    [NotStored] public List<GpuSkinAnimaCom> animaComList = new();

    /// <summary>
    /// All four are keyed by the renderers of the prefab itself. Copies list those same renderers,
    /// because Init gets the same prefab, and so they find their entries here. A renderer is drawn
    /// only while it has a block.
    /// </summary>
    readonly Dictionary<SkinnedMeshRenderer, int> skinTimesDic = new();
    readonly Dictionary<SkinnedMeshRenderer, MaterialBlock> skinBlockDic = new();
    readonly Dictionary<SkinnedMeshRenderer, List<Vector4>> skinFrameDatasDic = new();
    readonly Dictionary<SkinnedMeshRenderer, List<Matrix>> skinMatrixesDic = new();
    Transform[] skeletons = [];

    public override void Start()
    {
        LoadSkinPrefab(sourcePrefab, rootBone);
        allFish = new GameObject[numFish];
        for (int i = 0; i < numFish; i++)
        {
            var copy = new GameObject("flock_name_" + i);
            copy.transform.SetParent(transform, false);
            var played = copy.AddComponent<GpuSkinAnimaCom>();
            played.gpuAnimConfig = gpuAnimConfig;
            played.animaIdx = Chance.Range(0, gpuAnimConfig.animationInfos.Length);
            played.Init(sourcePrefab);
            // InitAnima looks up the clip by animaIdx in gpuAnimConfig, so both must be set before
            // it.
            played.InitAnima();
            allFish[i] = copy;
            animaComList.Add(played);
        }
    }

    public void LoadSkinPrefab(GameObject prefab, Transform rootBone)
    {
        skeletons = rootBone.GetComponentsInChildren<Transform>(true);
        // Renderers without a root bone get no block, and DrawGPUAnimaMesh then passes over them
        // in every copy.
        foreach (SkinnedMeshRenderer renderer in prefab.GetComponentsInChildren<SkinnedMeshRenderer>(true))
            if (renderer.rootBone != null) AddSkinRenderBlock(renderer, skeletons);
    }

    public void AddSkinRenderBlock(SkinnedMeshRenderer renderer, Transform[] skeletons)
    {
        // Every call counts, but only the first builds the block and lists. After two calls, one
        // RemoveSkinRenderBlock leaves the count at 1 and the renderer is still drawn.
        skinTimesDic[renderer] = skinTimesDic.GetValueOrDefault(renderer) + 1;
        if (skinBlockDic.ContainsKey(renderer)) return;
        GpuSkinHelper.SetBlockData(skinBlockDic[renderer] = new MaterialBlock(), skeletons, renderer, animaTex);
        (skinFrameDatasDic[renderer], skinMatrixesDic[renderer]) = (new(), new());
        Material[] own = renderer.materials;
        foreach (Material material in own) material.EnableKeyword("GPU_ANIMA");
        renderer.materials = own;
    }

    /// <summary>The last of several calls drops it.</summary>
    public void RemoveSkinRenderBlock(SkinnedMeshRenderer renderer)
    {
        // Removing a renderer that was not added, or is already dropped, does nothing, so the
        // count cannot fall below zero.
        if (!skinTimesDic.TryGetValue(renderer, out int times)) return;
        skinTimesDic[renderer] = --times;
        if (times > 0) return;
        skinTimesDic.Remove(renderer);
        skinBlockDic.Remove(renderer);
    }

    public override void Update() => DrawGPUAnimaMesh();

    public void DrawGPUAnimaMesh()
    {
        foreach (SkinnedMeshRenderer renderer in skinBlockDic.Keys)
        {
            // The lists are filled anew each frame; without clearing, the places of earlier frames
            // would be drawn again.
            skinFrameDatasDic[renderer].Clear();
            skinMatrixesDic[renderer].Clear();
        }
        foreach (GpuSkinAnimaCom copy in animaComList)
        {
            // A copy that is destroyed or disabled stays in the list but is left out of this
            // frame.
            if (copy == null || !copy.enabled) continue;
            foreach (SkinnedMeshRenderer renderer in copy.renderers)
            {
                if (!skinBlockDic.ContainsKey(renderer)) continue;
                // Frame data and matrix are added as a pair, so the same position in both lists
                // means the same copy. Draw cuts the same range out of both and depends on this.
                skinFrameDatasDic[renderer].Add(copy.frameData);
                skinMatrixesDic[renderer].Add(copy.matrix);
            }
        }
        // One draw takes at most MostCopies, so larger flocks are split: if the limit were 100,
        // 250 copies would start at 0, 100 and 200, the last draw holding 50. A renderer without
        // copies is not drawn.
        foreach ((SkinnedMeshRenderer renderer, MaterialBlock block) in skinBlockDic)
            for (int from = 0; from < skinMatrixesDic[renderer].Count; from += GpuSkinHelper.MostCopies) Draw(renderer, block, from);
    }

    void Draw(SkinnedMeshRenderer renderer, MaterialBlock block, int from)
    {
        int count = Math.Min(GpuSkinHelper.MostCopies, skinMatrixesDic[renderer].Count - from);
        GpuSkinHelper.SetBlockFrameData(block, skinFrameDatasDic[renderer].GetRange(from, count));
        Matrix[] places = [.. skinMatrixesDic[renderer].GetRange(from, count)];
        Material[] materials = renderer.sharedMaterials;
        // Materials beyond the number of parts are drawn over the last part: 2 parts with 3
        // materials draw parts 0, 1 and 1.
        for (int part = 0; part < materials.Length; part++)
            Drawing.DrawInstances(renderer.sharedMesh, Math.Min(part, renderer.sharedMesh.partCount - 1), materials[part], places, block, gameObject.layer, castsShadows: true);
    }
}
