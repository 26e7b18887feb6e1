/// <summary>
/// How scripts number their entities: the id is a slot of the indexer + generation × 100000, and the indexer's entry holds
/// the entity's present row + generation × 100000.
/// </summary>
public static class LuaEntityUtil
{
    const long Generation = 100000;

    /// <returns>The row, from 1, or 0 when the id names no living entity.</returns>
    public static int RowOf(long id, ScriptSlots indexer)
    {
        (long wanted, long slot) = Math.DivRem(id, Generation);
        if (slot <= 0 || !indexer.IsNumber(slot - 1)) return 0;
        (long living, long row) = Math.DivRem(indexer.Whole(slot - 1), Generation);
        return living == wanted ? (int)Math.Max(row, 0) : 0;
    }

    /// <returns>The parent's row, or 0.</returns>
    public static int GetHubParentLuaIndex(int i, ScriptSlots parents, ScriptSlots positions, ScriptSlots indexer)
    {
        int row = parents.IsNumber(i) ? RowOf(parents.Whole(i), indexer) : 0;
        return positions.AreNumbers(3L * (row - 1), 3) ? row : 0;
    }

    /// <summary>The parent's position, or the entity's own where there is no parent.</summary>
    public static Vector3 GetHubPosition(int i, ScriptSlots parents, ScriptSlots positions, ScriptSlots indexer, out int pLuaArrayIndex)
    {
        pLuaArrayIndex = GetHubParentLuaIndex(i, parents, positions, indexer);
        return positions.Point(pLuaArrayIndex > 0 ? pLuaArrayIndex - 1 : i);
    }
}
