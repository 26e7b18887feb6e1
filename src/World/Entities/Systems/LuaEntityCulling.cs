/// <summary>
/// Tells the scripts which entities of the map have come into view and should be loaded, which may go, and which crossed the
/// border of their inner range of detail. Children follow their parents.
/// </summary>
[RunAfter(typeof(LuaEntityMovementSystem))]
public class LuaEntityCulling : SystemBase
{
    public static LuaEntityCulling Instance { get; private set; }

    public LuaArrAccess positionsTable, scalesTable, radiusTable, lodRangesTable, stateMasksTable, parentEntitiesTable, entitiesIndexerTable;
    public LuaArrAccess loadQueueTable, unLoadQueueTable, innerLodChangedTable, entitieParamTable;
    public ScriptFunction luaFillEntitiesParamFunc;

    /// <summary>Of the last frame that was scheduled.</summary>
    public float luaViewScaleFactor;
    /// <summary>
    /// LuaEntityTransformUpdate reads all three values, and places nothing while entityCount is
    /// below 1.
    /// </summary>
    public int viewLodLevel, entityCount;

    JobHandle cullhandle;
    readonly TableCheck check;

    public LuaEntityCulling()
    {
        Instance = this;
        check = new TableCheck(this);
    }

    /// <summary>
    /// Takes ownership of the function: the one pinned before is disposed of here, and this one by
    /// the next pin, Clear or OnDestroy.
    /// </summary>
    public void PinLuaTable(LuaArrAccess positionsTable, LuaArrAccess scalesTable, LuaArrAccess radiusTable, LuaArrAccess lodRangesTable, LuaArrAccess stateMasks,
        LuaArrAccess parentEntitiesTable, LuaArrAccess entitiesIndexerTable, ScriptFunction fillEntitiesParamFunc, LuaArrAccess loadQueueTable, LuaArrAccess unLoadQueueTable,
        LuaArrAccess innerLodChangedTable, LuaArrAccess entitieParamTable)
    {
        luaFillEntitiesParamFunc?.Dispose();
        luaFillEntitiesParamFunc = fillEntitiesParamFunc;
        (this.positionsTable, this.scalesTable, this.radiusTable, this.lodRangesTable, stateMasksTable) = (positionsTable, scalesTable, radiusTable, lodRangesTable, stateMasks);
        (this.parentEntitiesTable, this.entitiesIndexerTable, this.entitieParamTable) = (parentEntitiesTable, entitiesIndexerTable, entitieParamTable);
        (this.loadQueueTable, this.unLoadQueueTable, this.innerLodChangedTable) = (loadQueueTable, unLoadQueueTable, innerLodChangedTable);
    }

    /// <summary>
    /// Resets just what stops the work: ScheduleUpdate returns early without positions or function,
    /// and a count of 0 halts LuaEntityTransformUpdate. The other tables stay referenced until the
    /// next pin.
    /// </summary>
    public void Clear()
    {
        luaFillEntitiesParamFunc?.Dispose();
        luaFillEntitiesParamFunc = null;
        positionsTable = null;
        entityCount = 0;
    }

    public JobHandle GetLodJobHandle() => cullhandle;

    public void JobFeedback() { }

    /// <summary>
    /// Asks the scripts for the frame's numbers on the calling thread, then schedules one
    /// CullingJob over all rows, which marks bits, and three jobs that turn those bits into row
    /// lists. Whenever there is nothing to cull it returns dependOn unchanged, so that later
    /// systems still wait for the work before this one.
    /// </summary>
    public override JobHandle ScheduleUpdate(JobHandle dependOn)
    {
        if (positionsTable is null || !positionsTable.IsValid() || luaFillEntitiesParamFunc is null) return dependOn;
        if (positionsTable.GetArrayCapacity() == 0 || radiusTable is null || radiusTable.GetArrayCapacity() == 0) return dependOn;
        try
        {
            // Has to come before the reads: slot 1 of the parameter table then gives the number of
            // entities, slot 3 the view level and slot 4 the view scale.
            luaFillEntitiesParamFunc.Run();
            entityCount = entitieParamTable.GetInt(1);
            viewLodLevel = entitieParamTable.GetInt(3);
            luaViewScaleFactor = (float)entitieParamTable.GetDouble(4);
        }
        catch (Exception e)
        {
            // A failing script costs this frame's culling only. Fields not yet read keep the
            // values of an earlier frame.
            Log.Exception(e);
            return dependOn;
        }
        finally
        {
            // The scripts have read them. Whatever stops this frame's work, they would load the same rows again.
            foreach (LuaArrAccess queue in (ReadOnlySpan<LuaArrAccess>)[loadQueueTable, unLoadQueueTable, innerLodChangedTable]) LuaEntityGatherResult.Empty(queue);
        }
        // Tested after the queues are emptied, so that scripts see empty lists even when no entity
        // is left.
        if (entityCount < 1) return dependOn;

        var job = new CullingJob
        {
            positions = new(positionsTable), radii = new(radiusTable), lodRanges = new(lodRangesTable), states = new(stateMasksTable),
            parents = new(parentEntitiesTable), indexer = new(entitiesIndexerTable),
            viewLevel = viewLodLevel, viewScale = luaViewScaleFactor, sides = new PlanePacket4(Camera.main.GetFrustumPlanes().AsSpan(0, 4)),
        };
        // Positions take three slots a row, so 100 entities need 300. The indexer is not tested,
        // because RowOf checks each slot that it reads. The bit arrays are allocated only after
        // this, so a return here leaves nothing to free.
        if (!check.Holds("positions", job.positions, 3L * entityCount) || !check.Holds("radius", job.radii, entityCount) || !check.Holds("lodRanges", job.lodRanges, entityCount)
            || !check.Holds("stateMasks", job.states, entityCount) || !check.Holds("parentEntities", job.parents, entityCount)) return dependOn;

        // One bit a row and 64 to a word, so 130 rows need three words. Each array is freed by the
        // gather job that reads it.
        int words = BitSet.WordsFor(entityCount);
        (job.toLoad, job.toUnload, job.innerChanged) = (new(words), new(words), new(words));
        // The job is a struct passed by value, so its bit arrays must be assigned before this
        // call.
        cullhandle = Jobs.Schedule(job, entityCount, BitSet.BatchSize(entityCount, share: 4), dependOn);
        // Side by side: one that waited for another would begin only behind the work of the next systems.
        LuaBarrierSystem.Take(LuaEntityGatherResult.Schedule(job.toLoad, loadQueueTable, cullhandle));
        LuaBarrierSystem.Take(LuaEntityGatherResult.Schedule(job.toUnload, unLoadQueueTable, cullhandle));
        LuaBarrierSystem.Take(LuaEntityGatherResult.Schedule(job.innerChanged, innerLodChangedTable, cullhandle));
        // Later systems wait for the culling alone; the gather jobs write only the queues, and the
        // barrier completes them before scripts read those.
        return cullhandle;
    }

    public override void OnDisable()
    {
        // Jobs under way may still write to the tables, so they are completed before the system
        // goes quiet. This also runs the feedback callbacks that are waiting.
        if (LuaBarrierSystem.Instance != null) LuaBarrierSystem.Instance.SyncPointCall();
    }

    public override void OnDestroy()
    {
        luaFillEntitiesParamFunc?.Dispose();
        luaFillEntitiesParamFunc = null;
        if (Instance == this) Instance = null; // The next map may be there already.
    }
}
