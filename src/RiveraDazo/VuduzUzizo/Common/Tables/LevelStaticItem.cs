namespace vuskVuduzUzizo.Scripts.Common;

/// <param name="cells">Number, template, and the keys of the texts.</param>
public class LevelStaticItem(List<string> cells)
{
    public int Id = int.Parse(cells[0]);

    /// <summary>The number of the template.</summary>
    public int Level = int.Parse(cells[1]);
    public string EndEffect = cells[3];

    readonly string m_tips = cells[2], m_endTips = cells[4], m_title = cells[5];

    public string Tips => I18nUtil.Instance.Get(m_tips, 0);
    public string EndTips => I18nUtil.Instance.Get(m_endTips, 0);
    public string Title => I18nUtil.Instance.Get(m_title, 0);
}
