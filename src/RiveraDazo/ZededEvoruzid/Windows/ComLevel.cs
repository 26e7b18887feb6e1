/*
 * Fills the header's parts, which Init looks up and which OnUpdateLevel needs.
 */
namespace ZizedOzoziru.QoppGame;

/// <summary>The level's header: its number and a row of marks.</summary>
public class ComLevel
{
    const int MostMarks = 10;

    UiGroup m_Com_Level;
    UiController Ctrl_WaveCount;
    Label m_Txt_Level;

    public void Init(UiGroup comLevel)
    {
        m_Com_Level = comLevel;
        Ctrl_WaveCount = comLevel.GetController("Ctrl_WaveCount");
        m_Txt_Level = comLevel.GetChild("m_Txt_Level").Get<Label>();
    }

    public void OnUpdateLevel(int level, int waveIndex, int totalWave)
    {
        int count = Math.Min(totalWave, MostMarks);
        Ctrl_WaveCount.selectedIndex = count;
        // Marks count from 1 and stop one short of count: with 4 waves and index 2, marks 1 and 2
        // show and 3 does not. A missing mark ends the loop.
        for (int i = 1; i < count && m_Com_Level.GetChild("m_Img_dot" + i) is { } mark; i++) mark.gameObject.SetActive(i <= waveIndex);
        m_Txt_Level.text = string.Format(ZededEvoruzidEnter.Instance.levelText, level);
    }
}
