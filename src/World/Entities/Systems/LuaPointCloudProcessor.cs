/// <summary>
/// Decides which layers of a very large cloud of still points should be loaded near the view's centre and which points may
/// go, and answers whether something may stand at a place.
/// </summary>
public class LuaPointCloudProcessor : SystemBase
{
    /// <summary>
    /// Each batch keeps at most sixteen points to load and sixteen to unload, so the batch size
    /// also bounds how much one run can find: 300 points in batches of 128 give three batches and
    /// at most 48 of each kind.
    /// </summary>
    const int LeastBatch = 128;

    public static LuaPointCloudProcessor Instance { get; private set; }

    /// <summary>
    /// These tables belong to the scripts and are only referred to here; PinLuaTable replaces them
    /// all together, and Clear leaves them as they are.
    /// </summary>
    public LuaArrAccess positionsTable, radiusTable, resViewIdxTable, lodLoadWords, resViewInLevelRangeWords, resViewInLowLevelWords, sandLevelSize;
    public LuaArrAccess processParam, loadQueueTable, unLoadQueueTable;
    public ScriptFunction luaFillParamFunc, luaSyncPointFunc;

    readonly Action feedbackFunc;
    readonly TableCheck check;

    public LuaPointCloudProcessor()
    {
        Instance = this;
        feedbackFunc = luaSyncPoint;
        check = new TableCheck(this);
    }

    public void PinLuaTable(LuaArrAccess positionsTable, LuaArrAccess radiusTable, LuaArrAccess resViewIdxTable, LuaArrAccess lodLoadWords, LuaArrAccess resViewInLevelRangeWords,
        LuaArrAccess resViewInLowLevelWords, LuaArrAccess sandLevelSize, LuaArrAccess processParam, LuaArrAccess loadQueueTable, LuaArrAccess unLoadQueueTable,
        ScriptFunction luaFillParamFunc, ScriptFunction luaSyncPointFunc)
    {
        // The functions held so far are disposed before the fields are overwritten, since
        // afterwards nothing here could reach them.
        Clear();
        (this.positionsTable, this.radiusTable, this.resViewIdxTable, this.lodLoadWords) = (positionsTable, radiusTable, resViewIdxTable, lodLoadWords);
        (this.resViewInLevelRangeWords, this.resViewInLowLevelWords, this.sandLevelSize) = (resViewInLevelRangeWords, resViewInLowLevelWords, sandLevelSize);
        (this.processParam, this.loadQueueTable, this.unLoadQueueTable) = (processParam, loadQueueTable, unLoadQueueTable);
        (this.luaFillParamFunc, this.luaSyncPointFunc) = (luaFillParamFunc, luaSyncPointFunc);
    }

    /// <summary>
    /// May be called repeatedly. With the functions gone, ScheduleUpdate does nothing and
    /// CheckPointCollision answers yes, until PinLuaTable is called again.
    /// </summary>
    public void Clear()
    {
        luaFillParamFunc?.Dispose();
        luaSyncPointFunc?.Dispose();
        (luaFillParamFunc, luaSyncPointFunc) = (null, null);
    }

    public void luaSyncPoint() => luaSyncPointFunc?.Run();

    static bool IsPinned(LuaArrAccess table) => table is not null && table.IsValid();

    public override JobHandle ScheduleUpdate(JobHandle dependOn)
    {
        if (!IsPinned(positionsTable) || !IsPinned(resViewIdxTable) || !IsPinned(resViewInLevelRangeWords) || !IsPinned(processParam) || luaFillParamFunc is null) return dependOn;
        int points, level;
        Vector2 centre;
        try
        {
            // The script writes the number of points, the level and the centre into slots 1 to 4
            // of processParam, so it has to run before they are read. If it throws, the error is
            // logged and this update is skipped.
            luaFillParamFunc.Run();
            (points, level, centre) = (processParam.GetInt(1), processParam.GetInt(2), new Vector2(processParam.GetInt(3), processParam.GetInt(4)));
        }
        catch (Exception e)
        {
            Log.Exception(e);
            return dependOn;
        }
        // The level is used as level - 1 to index six limits and six slots a group, so only 1 to 6
        // may pass.
        if (points < 1 || level is < 1 or > PointLimits.Levels) return dependOn;

        var sizes = new ScriptSlots(sandLevelSize);
        var job = new PointVisibilityJob
        {
            positions = new(positionsTable), sizes = new(radiusTable), groups = new(resViewIdxTable), loadedLayers = new(lodLoadWords),
            wantedLayers = new(resViewInLevelRangeWords), droppedLayers = new(resViewInLowLevelWords),
            level = level, centre = centre, batchSize = Math.Max(LeastBatch, BitSet.BatchSize(points)),
        };
        // These checks come before the lists are allocated, so that returning here leaves nothing
        // to dispose. PointLimits reads twelve numbers without checking them itself.
        if (!check.Holds("positions", job.positions, points) || !check.Holds("radius", job.sizes, points) || !check.Holds("resViewIdx", job.groups, points)
            || !check.Holds("lodLoadWords", job.loadedLayers, points) || !check.Holds("sandLevelSize", sizes, 2 * PointLimits.Levels)
            || !sizes.AreNumbers(0, 2 * PointLimits.Levels)) return dependOn;

        job.limits = new PointLimits(sizes);
        // Rounded up, so that the last, partly filled batch has lists too: 300 points in batches
        // of 128 give 427 / 128 = 3, and point 299 falls into batch 2.
        int batches = (points + job.batchSize - 1) / job.batchSize;
        (job.toLoad, job.toUnload) = (new PointLists(batches), new PointLists(batches));
        JobHandle seen = Jobs.Schedule(job, points, job.batchSize);
        // Both gathers wait for the visibility job, whose lists they read. Each owns one of the
        // two PointLists and frees it in its Dispose.
        LuaBarrierSystem.Take(Jobs.Schedule(new PointLoadGather { found = job.toLoad, queue = new(loadQueueTable) }, seen));
        LuaBarrierSystem.Take(Jobs.Schedule(new PointUnloadGather { found = job.toUnload, queue = new(unLoadQueueTable) }, seen));
        if (LuaBarrierSystem.Instance != null) LuaBarrierSystem.Instance.AddFeedback(feedbackFunc);
        // The new jobs are handed to the barrier and are not part of the returned handle, so
        // systems chained to it do not wait for them.
        return dependOn;
    }

    /// <summary>Whether something already stands at a place of the grid. Without the scripts' tables the answer is yes.</summary>
    public bool CheckPointCollision(int testPosX, int testPosY, float testRadius)
    {
        if (luaFillParamFunc is null) return true;
        // Run first because it refreshes the number of points read below.
        luaFillParamFunc.Run();
        ScriptSlots positions = new(positionsTable), sizes = new(radiusTable);
        var place = new Vector2(testPosX, testPosY);
        int points = processParam.GetInt(1);
        // A linear scan that compares squares, not circles. A size of 40000 gives half a body of
        // 2; with a testRadius of 1, a place is taken when it is less than 3 away on both axes.
        // Rectangles have no body and never block.
        for (int i = 0; i < points; i++)
            if (positions.IsNumber(i) && sizes.IsNumber(i) && new PointPlace(positions.Whole(i), sizes.Whole(i)).Hits(place, testRadius)) return true;
        return false;
    }

    public override void OnDisable()
    {
        if (LuaBarrierSystem.Instance != null) LuaBarrierSystem.Instance.SyncPointCall();
    }

    public override void OnDestroy()
    {
        Clear();
        if (Instance == this) Instance = null; // The next map may be there already.
    }
}
