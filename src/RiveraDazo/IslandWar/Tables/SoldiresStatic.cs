using RiveraDazo.Kits;

namespace IslandVaz;

/// <summary>All kinds of soldiers at all levels.</summary>
public class SoldiresStatic(byte[] bytes) : LevelTable<SoldiresStaticItem>(bytes), IStatic
{
    /// <summary>Of the open game.</summary>
    public static SoldiresStaticItem Find(int id) => StaticPool.Get<SoldiresStatic>().GetByKey(id);
}
