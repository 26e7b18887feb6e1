using RiveraDazo.Kits;

namespace Chores;

/// <summary>A level: the template with what has to be cleaned.</summary>
public class LevelStaticItem : ILevelRow
{
    public int m_selfIndex, m_id;
    public string m_level = "", m_description = "";

    public int SelfIndex { get => m_selfIndex; set => m_selfIndex = value; }
    public int Id => m_id;
    public string Level => m_level;
    public string Description => m_description;
}
