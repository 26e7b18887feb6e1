/// <summary>Keeps things turned to the camera at places that scripts set one by one.</summary>
[ClassOrder(1000)]
public class TransformaccessMgr : Component
{
    /// <summary>A code is version × this + index.</summary>
    const int Most = 10000;

    // Every code has to fit: a slot that comes and goes each frame would be through in half an hour.
    const int LastVersion = int.MaxValue / Most / 2 * 2;

    const int FirstCapacity = 64;

    public static TransformaccessMgr Instance { get; private set; }

    /// <summary>
    /// Leads from a code to the entry's present slot, which changes when another entry is removed;
    /// scripts therefore hold codes, not slots.
    /// </summary>
    [NotStored] public EntityIndexer transEntityIndexer;
    [NotStored] public TransEntityChunk hubEntityChunk;
    public float hubOrthSize = 6.4f, canvasHeight = 1440;
    /// <summary>
    /// False from the moment LateUpdate schedules a job until Wait has completed it.
    /// </summary>
    [NotStored] public bool jobCompleted = true;

    JobHandle hubHandle;
    Vector3 lastCameraPosition;
    Rotation lastCameraRotation;

    public override void OnEnable()
    {
        (transEntityIndexer, hubEntityChunk) = (new EntityIndexer { lastVersion = LastVersion }, new TransEntityChunk());
        Instance = this;
    }

    public override void OnDisable()
    {
        // The job works on the chunk's memory, so it has to end before that is freed.
        hubHandle.Complete();
        hubEntityChunk.Dispose();
        transEntityIndexer.Dispose();
        if (Instance == this) Instance = null; // The next map may be there already.
    }

    /// <summary>
    /// Has to come before the lists are touched, because a job may still be using them.
    /// AddTransform calls it directly, the other script calls through Find.
    /// </summary>
    void Wait()
    {
        if (jobCompleted) return;
        hubHandle.Complete();
        jobCompleted = true;
    }

    /// <returns>The entry's code, or 0 when no more fit.</returns>
    public int AddTransform(Transform transform, int chunk)
    {
        Wait();
        int slot = hubEntityChunk.count;
        if (slot >= Most)
        {
            Log.Error("The transform-access manager holds " + Most + " transforms; '" + transform.name + "' does not fit");
            return 0;
        }
        Entity entity = transEntityIndexer.CreateEntity(slot, 0, 0);
        // The room doubles when full: 0, 64, 128 and so on. It has to grow before the slot is
        // written.
        if (slot == hubEntityChunk.capacity) hubEntityChunk.SetCapacity(Math.Max(FirstCapacity, 2 * slot));
        hubEntityChunk.Push();
        hubEntityChunk.transformAccessArray.Add(transform);
        hubEntityChunk.transEntities[slot] = entity;
        hubEntityChunk.positions[slot] = Vector3.zero;
        hubEntityChunk.scales[slot] = Vector3.one;
        hubEntityChunk.screenOffset[slot] = Vector2.zero;
        hubEntityChunk.canvas[slot] = transform is Rectangle;
        // Version 3 and index 42 give 30042; Find takes it apart again with 30042 % 10000 = 42 and
        // 30042 / 10000 = 3.
        return entity.version * Most + entity.index;
    }

    /// <returns>The entry's slot, or -1.</returns>
    int Find(int code)
    {
        Wait();
        var entity = new Entity(code % Most, code / Most);
        // The version is checked too, so the code of a removed entry finds nothing even if its
        // index is in use again.
        return transEntityIndexer.IsValid(entity) ? transEntityIndexer.GetItem(entity).arrayIndex : -1;
    }

    public bool Removed(int code, int chunk)
    {
        int slot = Find(code);
        if (slot < 0) return false;
        transEntityIndexer.DestroyEntity(new Entity(code % Most, code / Most));
        // The last entry is about to move into the gap, so its entity is pointed there first. When
        // the removed entry is itself the last, nothing moves and its entity is already destroyed.
        if (slot < hubEntityChunk.count - 1) transEntityIndexer.UpdateIndex(hubEntityChunk.transEntities[hubEntityChunk.count - 1], slot);
        hubEntityChunk.RemoveAtSwapBack(slot);
        return true;
    }

    public void SetPosition(int code, float x, float y, float z, int chunk)
    {
        int slot = Find(code);
        if (slot < 0) return;
        hubEntityChunk.positions[slot] = new Vector3(x, y, z);
        hubEntityChunk.dirtys[slot] = true;
    }

    public void SetPositionAddScreenOffset(int code, float x, float y, float z, float xoffset, float yoffset, int chunk)
    {
        // Also marks the entry as dirty, so the offset needs no mark of its own. An unknown code
        // changes nothing in either step.
        SetPosition(code, x, y, z, chunk);
        int slot = Find(code);
        if (slot >= 0) hubEntityChunk.screenOffset[slot] = new Vector2(xoffset, yoffset);
    }

    public void SetScale(int code, float x, float y, float z, int chunk)
    {
        int slot = Find(code);
        if (slot < 0) return;
        hubEntityChunk.scales[slot] = new Vector3(x, y, z);
        hubEntityChunk.dirtys[slot] = true;
    }

    public override void LateUpdate()
    {
        Camera camera = Camera.main;
        // Without a perspective camera or any entry no job is scheduled, and the last camera place
        // stays as it was.
        if (camera == null || camera.orthographic || hubEntityChunk.count == 0) return;
        var view = new HudView(camera, 2 * hubOrthSize, canvasHeight);
        // Chained to the previous handle, so that two of these jobs never work on the lists at
        // once. HasMoved gets the remembered camera place by reference.
        hubHandle = hubEntityChunk.transformAccessArray.Schedule(new HubTransformJob(hubEntityChunk, view, view.HasMoved(ref lastCameraPosition, ref lastCameraRotation)), hubHandle);
        LuaBarrierSystem.Take(hubHandle);
        // Makes the next call that needs the lists wait for this job.
        jobCompleted = false;
    }
}
