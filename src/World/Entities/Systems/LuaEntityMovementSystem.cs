/// <summary>Moves marching entities along the time-stamped nodes that the scripts keep, and names those that need the scripts' attention.</summary>
[RunAfter(typeof(LuaPointCloudProcessor))]
public class LuaEntityMovementSystem : SystemBase
{
    public static LuaEntityMovementSystem Instance { get; private set; }

    public LuaArrAccess moveNodeTable, validNodeIndicesTable, positionsTable, stateMasksTable, entitiesIndexerTable, entitieParamTable, resultQueueTable;
    public ScriptFunction luaFillParamFunc;

    readonly TableCheck check;

    public LuaEntityMovementSystem()
    {
        Instance = this;
        check = new TableCheck(this);
    }

    /// <summary>
    /// The system owns the function from here on and disposes of it at the next pin, in Clear or in
    /// OnDestroy. The tables are only referenced.
    /// </summary>
    public void PinLuaTable(LuaArrAccess moveNodeTable, LuaArrAccess validNodeIndicesTable, LuaArrAccess positionsTable, LuaArrAccess stateMasksTable,
        LuaArrAccess entitiesIndexerTable, ScriptFunction luaFillParamFunc, LuaArrAccess entitieParamTable, LuaArrAccess resultQueueTable)
    {
        this.luaFillParamFunc?.Dispose();
        this.luaFillParamFunc = luaFillParamFunc;
        (this.moveNodeTable, this.validNodeIndicesTable, this.positionsTable, this.stateMasksTable) = (moveNodeTable, validNodeIndicesTable, positionsTable, stateMasksTable);
        (this.entitiesIndexerTable, this.entitieParamTable, this.resultQueueTable) = (entitiesIndexerTable, entitieParamTable, resultQueueTable);
    }

    /// <summary>
    /// Either null is enough to make ScheduleUpdate return early; the other tables stay referenced
    /// until the next pin.
    /// </summary>
    public void Clear()
    {
        luaFillParamFunc?.Dispose();
        luaFillParamFunc = null;
        moveNodeTable = null;
    }

    /// <summary>
    /// Passes dependOn through whenever nothing is to be moved, so the chain of jobs from earlier
    /// systems stays unbroken for those that follow.
    /// </summary>
    public override JobHandle ScheduleUpdate(JobHandle dependOn)
    {
        if (moveNodeTable is null || !moveNodeTable.IsValid() || luaFillParamFunc is null) return dependOn;
        int movers, level, lowest, highest;
        try
        {
            // The four numbers are read only after this call: movers, view level, then the lowest
            // and highest level at which entities move.
            luaFillParamFunc.Run();
            (movers, level, lowest, highest) = (entitieParamTable.GetInt(1), entitieParamTable.GetInt(2), entitieParamTable.GetInt(3), entitieParamTable.GetInt(4));
        }
        catch (Exception e)
        {
            Log.Exception(e);
            return dependOn;
        }
        var records = new ScriptSlots(validNodeIndicesTable);
        // Both bounds are included: with 1 to 4, level 4 still moves entities and level 5 stops
        // the frame's work. The records must also cover every mover.
        if (movers < 1 || level < lowest || level > highest || records.count == 0 || !check.Holds("validNodeIndices", records, movers)) return dependOn;

        var job = new MovementJob
        {
            nodes = new(moveNodeTable), records = records, positions = new(positionsTable), states = new(stateMasksTable), indexer = new(entitiesIndexerTable),
            changed = new(BitSet.WordsFor(movers)), ClientTime = Clock.time, DeltaTime = Clock.deltaTime, ViewLodLevel = level,
        };
        // One turn for each mover, not for each entity: the index runs over the records.
        JobHandle moved = Jobs.Schedule(job, movers, BitSet.BatchSize(movers, share: 4), dependOn);
        // Lists the marked movers for the scripts, counted from 1, so bit 0 appears as 1. The job
        // also frees the bit array.
        LuaBarrierSystem.Take(LuaEntityGatherResult.Schedule(job.changed, resultQueueTable, moved));
        // Culling runs after this system and reads the same positions and states, so it has to
        // wait for this handle. The gather job is left to the barrier.
        return moved;
    }

    public override void OnDestroy()
    {
        luaFillParamFunc?.Dispose();
        luaFillParamFunc = null;
        if (Instance == this) Instance = null; // The next map may be there already.
    }
}
