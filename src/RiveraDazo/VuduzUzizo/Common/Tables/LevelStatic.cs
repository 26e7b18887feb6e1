/*
 * Reads the level table and makes an item of a line when it is first asked for. Parse fills the
 * lines by callback, so GetByKey can be used only after the table has arrived.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;

namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>The levels in their order.</summary>
public class LevelStatic : IStatic
{
    readonly Dictionary<int, LevelStaticItem> m_mapItem = new();
    List<List<string>> lines;
    int m_count;

    public int Count => m_count;

    public void Parse() => ResMgr.Instance.LoadAsync<TextAsset>("level", table =>
    {
        if (table == null) return;
        lines = MyReadCSV.ReadAB(table);
        m_count = lines.Count - 1;
    });

    /// <param name="row">From 1.</param>
    public LevelStaticItem GetByKey(int row) => m_mapItem.TryGetValue(row, out LevelStaticItem known) ? known : m_mapItem[row] = new LevelStaticItem(lines[row]);

    /// <summary>Kept: rows are found by their place alone.</summary>
    public LevelStaticItem Get(int index) => null;
    /// <summary>
    /// No search by several columns here; the answer is null.
    /// </summary>
    public List<LevelStaticItem> GetByComboKey(Dictionary<string, string> map) => null;
}
