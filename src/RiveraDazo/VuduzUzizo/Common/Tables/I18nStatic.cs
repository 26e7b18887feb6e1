/*
 * Reads the i18n table and makes an item of a line when it is first asked for. Parse loads by
 * callback; until then Count is 0 and there are no lines to read. On arrival it has I18nUtil
 * rebuild its texts.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;

namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>The texts of the levels in all languages.</summary>
public class I18nStatic : IStatic
{
    readonly Dictionary<int, I18nStaticItem> m_listItem = new(), m_mapItem = new();
    List<List<string>> lines;
    int m_count;

    public int Count => m_count;

    public void Parse() => ResMgr.Instance.LoadAsync<TextAsset>("i18n", table =>
    {
        if (table == null) return;
        lines = MyReadCSV.ReadAB(table);
        m_count = lines.Count - 1;
        I18nUtil.Instance.init();
    });

    /// <returns>Null from the last line on.</returns>
    public I18nStaticItem Get(int index)
    {
        if (index >= m_count) return null;
        if (m_listItem.TryGetValue(index, out I18nStaticItem known)) return known;
        var item = new I18nStaticItem(lines[index]);
        // Filed here under the Id but in GetByKey under the line number, so the two share items
        // only where these are equal.
        return m_listItem[index] = m_mapItem[item.Id] = item;
    }

    /// <param name="row">From 1.</param>
    public I18nStaticItem GetByKey(int row) => m_mapItem.TryGetValue(row, out I18nStaticItem known) ? known : m_mapItem[row] = new I18nStaticItem(lines[row]);

    /// <summary>
    /// There is no search by several columns; the answer is null.
    /// </summary>
    public List<I18nStaticItem> GetByComboKey(Dictionary<string, string> map) => null;
}
