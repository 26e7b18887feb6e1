/// <summary>
/// Writes the transforms of the map's loaded entities from the scripts' tables. Those that belong to the HUD face the camera
/// and keep their size on the screen.
/// </summary>
[RunAfter(typeof(LuaEntityCulling))]
public class LuaEntityTransformUpdate : SystemBase
{
    public static LuaEntityTransformUpdate Instance { get; private set; }

    public LuaArrAccess positionsTable, stateMasksTable, scalesTable, hudOffsetAndScalesTable, parentEntitiesTable, entitiesIndexerTable;

    /// <summary>A row for each entity, in the order of the tables. Belongs to the system once it is pinned.</summary>
    public TransformArray transformAccessArray;

    /// <summary>Half the height that the HUD camera sees.</summary>
    public float hudOrthSize = 6.4f;

    /// <summary>In canvas units.</summary>
    public float canvasHeight = 1440;

    public Vector2 referenceResolution = new(720, 1280);
    public Rectangle hudCanvasRect;
    public Canvas canvas;
    public float prevScaleFactor;
    int fittedHeight;
    Rectangle fittedCanvas;

    JobHandle jobHandle;
    Vector3 lastCameraPosition;
    Rotation lastCameraRotation;
    readonly TableCheck check;

    public LuaEntityTransformUpdate()
    {
        Instance = this;
        check = new TableCheck(this);
    }

    public void PinLuaTable(LuaArrAccess positionsTable, LuaArrAccess stateMasks, LuaArrAccess scalesTable, LuaArrAccess pixelOffsetsTable,
        LuaArrAccess parentEntitiesTable, LuaArrAccess entitiesIndexerTable, TransformArray transformAccessArray)
    {
        if (this.transformAccessArray != transformAccessArray) this.transformAccessArray?.Dispose();
        (this.positionsTable, stateMasksTable, this.scalesTable, hudOffsetAndScalesTable) = (positionsTable, stateMasks, scalesTable, pixelOffsetsTable);
        (this.parentEntitiesTable, this.entitiesIndexerTable, this.transformAccessArray) = (parentEntitiesTable, entitiesIndexerTable, transformAccessArray);
    }

    /// <summary>Moves the HUD's canvas into the world, where the things that it holds can stand at their places.</summary>
    public void HudCanvasToWorldSpace(Camera hudCamera, Rectangle canvasRect)
    {
        hudOrthSize = hudCamera.orthographicSize;
        var parent = (Rectangle)canvasRect.parent;
        canvas = parent.GetComponent<Canvas>();
        canvas.mode = CanvasMode.World;
        parent.localScale = Vector3.one;
        parent.localPosition = Vector3.zero;
        hudCanvasRect = parent;
    }

    public void Clear() => positionsTable = null;

    public override JobHandle ScheduleUpdate(JobHandle dependOn)
    {
        Camera camera = Camera.main;
        if (camera == null) return dependOn;
        if (canvas != null) FitCanvas(camera);
        LuaEntityCulling culling = LuaEntityCulling.Instance;
        if (positionsTable is null || !positionsTable.IsValid() || positionsTable.GetArrayCapacity() == 0 || culling is null || culling.entityCount < 1 || transformAccessArray is null) return dependOn;

        int rows = transformAccessArray.length;
        var job = new EntityTransformJob
        {
            positions = new(positionsTable), states = new(stateMasksTable), scales = new(scalesTable), hudWords = new(hudOffsetAndScalesTable),
            view = new HudView(camera, 2 * hudOrthSize, canvasHeight), viewLevel = culling.viewLodLevel, viewScale = culling.luaViewScaleFactor,
        };
        if (!check.Holds("positions", job.positions, 3L * rows) || !check.Holds("stateMasks", job.states, rows)
            || !check.Holds("scales", job.scales, rows) || !check.Holds("pixelOffsets", job.hudWords, rows)) return dependOn;
        job.cameraMoved = job.view.HasMoved(ref lastCameraPosition, ref lastCameraRotation);
        jobHandle = transformAccessArray.Schedule(job, dependOn, batchSize: 512);
        LuaBarrierSystem.Take(jobHandle);
        return jobHandle;
    }

    void FitCanvas(Camera camera)
    {
        if (canvas.worldCamera != camera) canvas.worldCamera = camera;
        float factor = Math.Min(Screen.width / referenceResolution.x, Screen.height / referenceResolution.y);
        // The factor alone tells too little: a taller window may have the same, and so may another canvas.
        if ((factor, Screen.height, hudCanvasRect) == (prevScaleFactor, fittedHeight, fittedCanvas)) return;
        (prevScaleFactor, fittedHeight, fittedCanvas) = (factor, Screen.height, hudCanvasRect);
        canvasHeight = Screen.height / factor;
        if (hudCanvasRect != null) hudCanvasRect.sizeDelta = new Vector2(Screen.width / factor, canvasHeight);
    }

    public override void OnDisable()
    {
        if (LuaBarrierSystem.Instance != null) LuaBarrierSystem.Instance.SyncPointCall();
    }

    public override void OnDestroy()
    {
        transformAccessArray?.Dispose();
        transformAccessArray = null;
        if (Instance == this) Instance = null; // The next map may be there already.
    }
}
