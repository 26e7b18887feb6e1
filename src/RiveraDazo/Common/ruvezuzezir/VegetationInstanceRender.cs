/*
 * Draws plants as instances, one batch for each pair of mesh and material. Awake sorts the data by
 * level and chunk and makes two jobs, OnEnable listens to them, and Start gives them their data.
 * Update then asks for the chunks in view, casts rays for the plants collected so far and draws
 * the batches as they stand. The answers arrive by event: OnChunksFound replaces the list of
 * plants, and OnRaysCast fills the batches from it.
 */
using System.Runtime.InteropServices;

namespace ruvezuzezir;

/// <summary>Draws a battlefield's plants: those of the chunks in view, except where something stands above them.</summary>
public class VegetationInstanceRender : Component
{
    /// <summary>
    /// Hidden equals what Array.FindIndex returns when nothing matches. With thresholds 10, 20 and
    /// 30, LODChange turns 15 into level 1 and 31 into -1.
    /// </summary>
    const int Hidden = -1, LargestBatch = 1023;

    public InstanceData m_instanceData;
    public int m_curLod;
    public Vector3 m_objectRotation = new(40, 0, 0);

    /// <summary>What hides the plants below it.</summary>
    public LayerMask m_cullLayer;

    /// <summary>The highest outside value for each level of detail.</summary>
    public int[] m_slg_lod_layer = [];

    /// <summary>Looks for chunks only when the camera has turned, or moved far enough.</summary>
    public bool m_enable_optimization = true;
    public float m_update_distance_threshold = 0.05f;

    /// <summary>
    /// Level of detail first, then chunk index, then the plants of that chunk.
    /// </summary>
    readonly Dictionary<int, Dictionary<int, List<ItemData>>> m_lod_chunk_dict = new();
    readonly List<Vector3> m_chunkPosLst = new(), m_chunkSizeLst = new();
    readonly List<ItemData> m_collect_visible_itemLst = new();
    /// <summary>
    /// Batches stay in here once made, only their matrices are cleared. The count is thus zero only
    /// until the first plant is queued, and so long MustCull asks in every frame.
    /// </summary>
    readonly List<InstanceRenderData> m_instanceRenderQueue = new();
    VegetationCellJob m_cellJob;
    RaycastJob m_rayCastJob;
    Camera m_camera;
    Rotation m_rot;
    Vector3 m_lastCameraPos;
    Rotation m_lastCameraRot;

    /// <summary>The one that was made last.</summary>
    public static VegetationInstanceRender Instance { get; private set; }

    public InstanceData InstanceData { set => m_instanceData = value; }
    public int CurLod { get => m_curLod; set => m_curLod = value; }

    public Camera RenderCamera
    {
        get => m_camera;
        set
        {
            m_camera = value;
            // The job reads its own field when it fills the planes, so a new camera has to be
            // passed on.
            if (m_cellJob is not null) m_cellJob.m_camera = value;
        }
    }

    /// <summary>
    /// The job stays null when Awake found no instance data.
    /// </summary>
    bool isShown => m_cellJob is not null && m_camera != null && m_curLod > Hidden;

    internal IReadOnlyList<InstanceRenderData> batches => m_instanceRenderQueue;

    public override void Awake()
    {
        if (m_instanceData == null) return;
        // ToDictionary throws if a level holds the same chunk index twice.
        foreach (LODData level in m_instanceData.m_lodDataLst) m_lod_chunk_dict[level.m_lodIndex] = level.m_chunkDataLst.ToDictionary(c => c.m_chunkIndex, c => c.m_itemDataLst);
        foreach (ChunkData chunk in m_instanceData.m_lodDataLst.FirstOrDefault()?.m_chunkDataLst ?? [])
        {
            // Chunk positions are flat: their y is the world's z.
            m_chunkPosLst.Add(new Vector3(chunk.m_chunkPosition.x, 0, chunk.m_chunkPosition.y));
            m_chunkSizeLst.Add(m_instanceData.m_chunkSize);
        }
        (m_cellJob, m_rayCastJob) = (new(), new());
        m_rot = Rotation.Euler(m_objectRotation);
        Instance = this;
    }

    public override void OnEnable()
    {
        if (m_cellJob is null) return;
        // No camera is near an infinitely far point, so the first check after enabling finds the
        // distance large enough.
        m_lastCameraPos = Vector3.one * float.PositiveInfinity;
        m_cellJob.OnCompleteJobAction += OnChunksFound;
        m_rayCastJob.OnCompleteJobAction += OnRaysCast;
    }

    public override void Start()
    {
        if (m_cellJob is null) return;
        m_camera = Camera.main;
        m_cellJob.InitNativeData(m_chunkPosLst, m_chunkSizeLst, m_camera);
        m_rayCastJob.InitNativeData(m_cullLayer);
    }

    public override void OnDisable()
    {
        if (m_cellJob is null) return;
        // Without this, a second OnEnable would subscribe twice and handle each result twice.
        m_cellJob.OnCompleteJobAction -= OnChunksFound;
        m_rayCastJob.OnCompleteJobAction -= OnRaysCast;
    }

    public override void OnDestroy()
    {
        m_cellJob?.DisposeData();
        m_rayCastJob?.DisposeData();
    }

    /// <param name="pre">The value before; it does not matter.</param>
    /// <param name="cur">Above all thresholds nothing is drawn.</param>
    public void LODChange(int pre, int cur) => m_curLod = Array.FindIndex(m_slg_lod_layer, highest => highest >= cur);

    public override void Update()
    {
        if (!isShown) return;
        // The pose is kept only if CreateJob returns true; otherwise the next frame still sees the
        // old one and tries again.
        if (MustCull() && m_cellJob.CreateJob()) (m_lastCameraPos, m_lastCameraRot) = (m_camera.transform.position, m_camera.transform.rotation);
        m_rayCastJob.CreateJob(m_collect_visible_itemLst);
        foreach (InstanceRenderData batch in m_instanceRenderQueue)
            Drawing.DrawInstances(batch.m_mesh, 0, batch.m_material, CollectionsMarshal.AsSpan(batch.m_matrix), castsShadows: true);
    }

    public override void LateUpdate()
    {
        if (isShown) JobHandleManger.Instance.OnLateUpdate();
    }

    // Measured from the last look, not from the last frame: a slow glide must arrive somewhere too.
    bool MustCull() => !m_enable_optimization || m_instanceRenderQueue.Count == 0 || m_camera.transform.rotation != m_lastCameraRot ||
        Vector3.Distance(m_camera.transform.position, m_lastCameraPos) >= m_update_distance_threshold;

    void OnChunksFound(NativeArray<int> cullResult)
    {
        if (!m_lod_chunk_dict.TryGetValue(m_curLod, out Dictionary<int, List<ItemData>> chunks)) return;
        m_collect_visible_itemLst.Clear();
        // The place in the result serves as chunk index in all levels, so the data must number its
        // chunks from 0 in the order of the first level.
        for (int i = 0; i < cullResult.length; i++)
            if (cullResult[i] > 0 && chunks.TryGetValue(i, out List<ItemData> items)) m_collect_visible_itemLst.AddRange(items);
    }

    void OnRaysCast(RayHit[] rayCastHits)
    {
        // The list is another one by now; the next rays are for that.
        if (m_rayCastJob.LstCount != m_collect_visible_itemLst.Count) return;
        foreach (InstanceRenderData batch in m_instanceRenderQueue) batch.m_matrix.Clear();
        // Ray i belongs to plant i, and a ray that met no collider means that the plant is drawn.
        for (int i = 0; i < Math.Min(rayCastHits.Length, m_collect_visible_itemLst.Count); i++)
            if (rayCastHits[i].collider == null) Enqueue(m_collect_visible_itemLst[i]);
    }

    void Enqueue(ItemData item)
    {
        (Mesh mesh, Material material) = (m_instanceData.m_meshLst[item.m_meshIndex], m_instanceData.m_matLst[item.m_matIndex]);
        // Compares the mesh and material themselves, not their indices, so equal entries at
        // different indices share a batch.
        InstanceRenderData batch = m_instanceRenderQueue.Find(b => b.m_material == material && b.m_mesh == mesh);
        if (batch is null) m_instanceRenderQueue.Add(batch = new() { m_mesh = mesh, m_material = material });
        // The y of the plant's flat position becomes z, and the x of its size scales all three
        // axes.
        if (batch.m_matrix.Count < LargestBatch) batch.m_matrix.Add(Matrix.Pose(new Vector3(item.m_posWS.x, 0, item.m_posWS.y), m_rot, Vector3.one * item.m_size.x));
    }
}
