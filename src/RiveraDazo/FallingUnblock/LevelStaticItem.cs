using RiveraDazo.Kits;

namespace FallingUnblock;

public class LevelStaticItem : ILevelRow
{
    public int m_selfIndex, m_id;

    /// <summary>The score that wins.</summary>
    public int m_winPoint;

    /// <summary>Of a hundred new rows, so many hold a rainbow block.</summary>
    public int m_rainbowPro;

    public int Id => m_id;
    public int SelfIndex { get => m_selfIndex; set => m_selfIndex = value; }
}
