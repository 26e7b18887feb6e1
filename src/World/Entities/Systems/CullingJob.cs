/// <summary>One entity's turn: does it come into view, may it go, which range of detail is it in?</summary>
unsafe struct CullingJob : IParallelJob
{
    // Loaded a little before it is seen, and kept until it is well out of sight.
    const float LoadMargin = 3, UnloadMargin = 6, UnloadGrowth = 0.3f;

    /// <summary>Up to this level the view is so near that entities are drawn in their own size.</summary>
    const int NearLevels = 2;

    public ScriptSlots positions, radii, lodRanges, states, parents, indexer;
    public int viewLevel;
    public float viewScale;
    public PlanePacket4 sides;
    public NativeArray<ulong> toLoad, toUnload, innerChanged;

    public void Run(int i)
    {
        if (!states.IsNumber(i) || !radii.IsNumber(i) || !lodRanges.IsNumber(i) || !positions.AreNumbers(3L * i, 3)) return;
        uint state = states.Bits(i);
        if ((state & EntityState.Skipped) != 0) return;
        if ((state & EntityState.FollowsParent) != 0) Follow(i, ref state);

        Vector3 position = positions.Point(i);
        long range = lodRanges.Whole(i);
        long lowest = range % 10, highest = range / 10 % 10, innerLowest = range / 100 % 10, innerHighest = range / 1000;
        bool isInRange = lowest <= viewLevel && viewLevel <= highest;
        float halfSize = (float)radii[i];
        if (viewLevel <= NearLevels && isInRange) halfSize /= viewScale;
        if (isInRange != ((state & EntityState.InRange) != 0)) states[i] = state = (state | EntityState.Dirty) ^ EntityState.InRange;

        if (isInRange && !sides.IsOutside(position, halfSize + LoadMargin))
        {
            if ((state & EntityState.LoadMask) == EntityState.Wanted) BitSet.Mark(toLoad.pointer, i);
            if (innerLowest < lowest || (state & EntityState.Loaded) == 0) return;
            bool isInside = innerLowest <= viewLevel && viewLevel <= innerHighest;
            if (isInside != ((state & EntityState.InInnerRange) != 0)) BitSet.Mark(innerChanged.pointer, i);
            return;
        }
        if ((state & EntityState.Loaded) != 0 && sides.IsOutside(position, halfSize + UnloadGrowth * halfSize + UnloadMargin)) BitSet.Mark(toUnload.pointer, i);
    }

    readonly void Follow(int i, ref uint state)
    {
        int parent = LuaEntityUtil.GetHubParentLuaIndex(i, parents, positions, indexer) - 1;
        if (parent < 0 || !states.IsNumber(parent) || ((state | states.Bits(parent)) & EntityState.Dirty) == 0) return;
        ScriptSlots own = states, places = positions;
        own[i] = state |= EntityState.Dirty;
        for (int axis = 0; axis < 3; axis++) places[3L * i + axis] = places[3L * parent + axis];
    }
}
