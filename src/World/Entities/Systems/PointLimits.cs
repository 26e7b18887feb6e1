/// <summary>How far from the view's centre points are loaded and kept, for each of the six view levels.</summary>
readonly struct PointLimits
{
    public const int Levels = 6;
    const long Axis = 10000;

    readonly Vector2[] load, unload;

    /// <param name="sizes">Six limits for unloading, then six of double size for loading.</param>
    public PointLimits(ScriptSlots sizes)
    {
        (load, unload) = (new Vector2[Levels], new Vector2[Levels]);
        for (int i = 0; i < Levels; i++)
        {
            unload[i] = new Vector2(sizes.Whole(i) % Axis, sizes.Whole(i) / Axis);
            load[i] = new Vector2(sizes.Whole(Levels + i) % Axis / 2, sizes.Whole(Levels + i) / Axis / 2);
        }
    }

    public bool IsFar(Vector2 gap, int level) => gap.x > unload[level - 1].x || gap.y > unload[level - 1].y;

    /// <returns>How many levels would not load a point so far away.</returns>
    public int CountTooFar(Vector2 gap)
    {
        int count = 0;
        foreach (Vector2 limit in load)
            if (gap.x > limit.x || gap.y > limit.y) count++;
        return count;
    }
}
