/*
 * Carries one level's row: callers may set its index but only read its id and text.
 */
using RiveraDazo.Kits;

namespace FindToilet;

public class LevelStaticItem : ILevelRow
{
    int m_selfIndex, m_id;
    string m_text = "";

    public int SelfIndex { get => m_selfIndex; set => m_selfIndex = value; }
    public int Id => m_id;
    public string Text => m_text;
}
