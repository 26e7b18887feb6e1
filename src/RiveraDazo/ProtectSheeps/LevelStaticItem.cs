using RiveraDazo.Kits;

namespace ProtectSheeps;

public class LevelStaticItem : ILevelRow
{
    public int m_selfIndex, m_id;

    /// <summary>Of the level's template.</summary>
    public string m_preferbName = "";

    /// <summary>So many stakes there are.</summary>
    public int m_obstacle;

    public int Id => m_id;
    public string PreferbName => m_preferbName;
    public int Obstacle => m_obstacle;
    public int SelfIndex { get => m_selfIndex; set => m_selfIndex = value; }
}
