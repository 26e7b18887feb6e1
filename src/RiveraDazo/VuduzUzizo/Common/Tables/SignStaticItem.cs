/*
 * Reads RewardType, then Count, after the Id; this order must match the table's columns.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;

namespace vuskVuduzUzizo.Scripts.Common;

public class SignStaticItem : SQLiteRow
{
    public int RewardType, Count;

    protected override void ReadColumns(SQLiteStaticReader reader) => (RewardType, Count) = (reader.NextIntColumn(), reader.NextIntColumn());
}
