/// <summary>One point's turn: which of its layers are wanted at this level and distance, and is it far enough to go?</summary>
unsafe struct PointVisibilityJob : IParallelJob
{
    public ScriptSlots positions, sizes, groups, loadedLayers, wantedLayers, droppedLayers;
    public PointLimits limits;
    public int level, batchSize;
    public Vector2 centre;
    public PointLists toLoad, toUnload;

    public readonly void Run(int i)
    {
        if (!groups.IsNumber(i) || !loadedLayers.IsNumber(i) || !positions.IsNumber(i) || !sizes.IsNumber(i)) return;
        // Groups count from 1 and own six slots each, one a level: group 3 starts at slot 12, and
        // its level 2 is slot 13.
        long group = (groups.Whole(i) - 1) * PointLimits.Levels;
        if (group < 0 || !wantedLayers.IsNumber(group + level - 1)) return;
        ulong wanted = (ulong)wantedLayers[group + level - 1], loaded = (ulong)loadedLayers[i];
        if ((wanted | loaded) == 0) return;

        Vector2 gap = new PointPlace(positions.Whole(i), sizes.Whole(i)).Gap(centre);
        int batch = i / batchSize;
        // The distance stays squared, as it only serves for comparing. Layers already loaded are
        // taken out of what is wanted.
        var point = new FilterWord { index = i, dist = gap.x * gap.x + gap.y * gap.y, viewWord = wanted & ~loaded };
        if (point.viewWord != 0)
        {
            int tooFar = limits.CountTooFar(gap);
            if (tooFar is > 0 and < PointLimits.Levels)
            {
                // The more levels find the point too far, the earlier the slot: 2 of 6 gives the
                // group's slot 4, whose layers are then not loaded. At 6 nothing is loaded.
                long dropped = group + PointLimits.Levels - tooFar;
                if (droppedLayers.IsNumber(dropped)) point.viewWord &= ~(ulong)droppedLayers[dropped];
            }
            if (tooFar < PointLimits.Levels && point.viewWord != 0)
                new NearestPoints(toLoad.records.pointer + batch * NearestPoints.Most, ref toLoad.counts[batch]).Push(point);
        }
        if (loaded == 0 || !limits.IsFar(gap, level)) return;
        ref int count = ref toUnload.counts[batch];
        // Unlike the heap for loading, this list keeps the first sixteen found, whatever their
        // distance; further ones of the batch are passed over in this run.
        if (count == NearestPoints.Most) return;
        point.viewWord = loaded;
        toUnload.records.pointer[batch * NearestPoints.Most + count++] = point;
    }
}
