using vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;

namespace vuskVuduzUzizo.Scripts.Common;

public class StoreStaticItem : SQLiteRow
{
    /// <summary>What is paid with, and how much of it.</summary>
    public int Cost, CostCount;

    /// <summary>What one gets, and how many.</summary>
    public int Goods, GoodsCount;

    protected override void ReadColumns(SQLiteStaticReader reader) => (Cost, CostCount, Goods, GoodsCount) = (reader.NextIntColumn(), reader.NextIntColumn(), reader.NextIntColumn(), reader.NextIntColumn());
}
