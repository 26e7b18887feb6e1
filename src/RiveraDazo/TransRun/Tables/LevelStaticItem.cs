using RiveraDazo.Kits;

namespace TransRun;

/// <summary>A level: what one may ride, the road, and how good the rivals are.</summary>
public class LevelStaticItem : ILevelRow
{
    public int m_selfIndex, m_id;
    public string m_toolInfo = "", m_roadInfo = "", m_aiInfo = "";

    public int SelfIndex { get => m_selfIndex; set => m_selfIndex = value; }
    public int Id => m_id;

    /// <summary>Numbers of rides, with commas.</summary>
    public string ToolInfo => m_toolInfo;

    /// <summary>Pieces of the road, with commas; see <see cref="RoadManager.ParseRoadInfo"/>.</summary>
    public string RoadInfo => m_roadInfo;

    /// <summary>A kind for each of the three rivals, with commas.</summary>
    public string AiInfo => m_aiInfo;
}
