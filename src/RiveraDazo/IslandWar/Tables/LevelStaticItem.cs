using RiveraDazo.Kits;

namespace IslandVaz;

/// <summary>A level's numbers; the table's columns fill the fields.</summary>
public class LevelStaticItem : ILevelRow
{
    int m_selfIndex, m_id, m_energy, m_basecampHp, m_militarycampHp, m_goldmineHp, m_palingHp, m_shipNum;
    string m_mapId = "", m_soldierId = "", m_level = "";

    public int SelfIndex { get => m_selfIndex; set => m_selfIndex = value; }

    /// <summary>The level's number.</summary>
    public int Id => m_id;
    public string MapId => m_mapId;

    /// <summary>What all soldiers together may cost.</summary>
    public int Energy => m_energy;
    public int BasecampHp => m_basecampHp;
    public int MilitarycampHp => m_militarycampHp;
    public int GoldmineHp => m_goldmineHp;

    /// <summary>Of each wall.</summary>
    public int PalingHp => m_palingHp;
    public int ShipNum => m_shipNum;

    /// <summary>Who may be sent: "101#101#603".</summary>
    public string SoldierId => m_soldierId;

    /// <summary>The name of the level's file.</summary>
    public string Level => m_level;
}
