using RiveraDazo.Kits;

namespace RiveraDazo.TableFootball;

public class LevelStaticItem : ILevelRow
{
    int m_selfIndex, m_id, m_aiShotpro, m_monitorPro, m_force, m_difficulty;
    string m_formation = "";

    /// <summary>From 1, like the row.</summary>
    public int Id { get => m_id; set => m_id = value; }

    /// <summary>Of a hundred shots of the opponent, so many aim well.</summary>
    public int AiShotpro { get => m_aiShotpro; set => m_aiShotpro = value; }

    /// <summary>For each slot: 1 the player's figure, 2 the opponent's, anything else none. "1#0#2"</summary>
    public string Formation { get => m_formation; set => m_formation = value; }

    /// <summary>Of a hundred aims, the opponent's keeper follows so many.</summary>
    public int MonitorPro { get => m_monitorPro; set => m_monitorPro = value; }

    /// <summary>No rule uses these two.</summary>
    public int Force { get => m_force; set => m_force = value; }
    public int Difficulty { get => m_difficulty; set => m_difficulty = value; }

    public int SelfIndex { get => m_selfIndex; set => m_selfIndex = value; }
}
