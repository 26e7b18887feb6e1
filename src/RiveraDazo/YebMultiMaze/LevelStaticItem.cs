using RiveraDazo.Kits;

namespace YebMultiMaze;

/// <summary>A level: its balls and its maze.</summary>
public class LevelStaticItem : ILevelRow
{
    public int m_selfIndex, m_id, m_initBall, m_requiredBall;
    public string m_levelPrefab = "";

    public int SelfIndex { get => m_selfIndex; set => m_selfIndex = value; }
    public int Id => m_id;

    /// <summary>Balls at the start.</summary>
    public int InitBall => m_initBall;

    /// <summary>Balls that the bucket wants.</summary>
    public int RequiredBall => m_requiredBall;
    public string LevelPrefab => m_levelPrefab;
}
