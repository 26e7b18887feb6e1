using System.Globalization;
using RiveraDazo.Kits;

namespace DrawBallWay;

/// <summary>A level: how far the finish is, and how many obstacles hang in which band of height.</summary>
public class LevelStaticItem : ILevelRow
{
    int m_selfIndex, m_id;

    /// <summary>Metres to the finish.</summary>
    int m_distance;

    /// <summary>"40#180": obstacles stand between these two.</summary>
    string m_xAxisZoneText = "";

    /// <summary>"2,10#10,20": from and to, for each band.</summary>
    string m_yAxisZoneText = "";

    /// <summary>"4#3": for each band.</summary>
    string m_obstacleNumText = "";

    List<int> m_listXAxisZone, m_listObstacleNum;
    List<string> m_listYAxisZone;

    public int SelfIndex { get => m_selfIndex; set => m_selfIndex = value; }
    public int Id => m_id;
    public int Distance => m_distance;

    List<int> xZone => m_listXAxisZone ??= Numbers(m_xAxisZoneText);
    List<int> numbers => m_listObstacleNum ??= Numbers(m_obstacleNumText);
    List<string> yZone => m_listYAxisZone ??= Split(m_yAxisZoneText).ToList();

    static string[] Split(string text) => text.Length > 0 ? text.Split('#') : [];
    static List<int> Numbers(string text) => Split(text).Select(t => int.Parse(t, CultureInfo.InvariantCulture)).ToList();

    public int GetXAxisZone(int index) => xZone.ElementAtOrDefault(index);
    public int GetObstacleNum(int index) => numbers.ElementAtOrDefault(index);
    public string GetYAxisZone(int index) => yZone.ElementAtOrDefault(index) ?? "";
    public int GetXAxisZoneCount() => xZone.Count;
    public int GetYAxisZoneCount() => yZone.Count;
    public int GetObstacleNumCount() => numbers.Count;
}
