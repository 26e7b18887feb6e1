/*
 * Holds one row of the global_config table.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;

namespace vuskVuduzUzizo.Scripts.Common;

public class GlobalConfigStaticItem : SQLiteRow
{
    public int Param1;
    public string Param2 = "", Desc = "";

    /// <summary>
    /// The reads run from left to right, so their order must match the columns.
    /// </summary>
    protected override void ReadColumns(SQLiteStaticReader reader) => (Param1, Param2, Desc) = (reader.NextIntColumn(), reader.NextTextColumn(), reader.NextTextColumn());
}
