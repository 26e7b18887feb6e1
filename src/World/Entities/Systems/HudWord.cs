/// <summary>How far a HUD element stands from its place, unpacked from one number of the scripts.</summary>
readonly struct HudWord(ulong bits)
{
    /// <summary>At this level the offset is always one in the world.</summary>
    const int InWorld = 6;

    int threshold => (int)(bits >> 6 & 7);
    public bool scalesWithView => (bits >> 4 & 1) != 0;
    bool movesWithView => (bits >> 5 & 1) != 0;

    float Value(int at, int sign) => (bits >> at & 0x3FF) * ((bits >> sign & 1) != 0 ? -1f : 1f);

    /// <summary>In pixels.</summary>
    Vector2 near => new(Value(10, 0), Value(20, 1));

    Vector2 far => new Vector2(Value(30, 2), Value(40, 3)) / 10;

    public Vector3 Offset(in HudView view, float height, int viewLevel, float viewScale, bool isChild)
    {
        bool isFar = viewLevel > threshold, takesFar = isFar && isChild;
        if ((threshold == InWorld || isFar) && !movesWithView && !takesFar) return new Vector3(far.x, 0, far.y);
        Vector2 way = view.Metres(takesFar ? far : near, height);
        if (movesWithView || isFar || threshold == InWorld) way *= viewScale;
        return new Vector3(way.x, 0, 0) + view.up * way.y;
    }
}
