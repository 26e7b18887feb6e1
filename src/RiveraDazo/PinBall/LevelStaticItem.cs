using RiveraDazo.Kits;

namespace PinBall;

/// <summary>A level: its board, the balls of both sides, and how their doors are drawn.</summary>
public class LevelStaticItem : ILevelRow
{
    public int m_selfIndex, m_id;
    public string m_battleMap = "";
    public int m_playerBullet, m_aiBullet;

    /// <summary>Least and greatest delay in tenths of a second: "10#30".</summary>
    public string m_aiFireInterval = "";

    /// <summary>Factors with their share of 100: "2_60#3_40".</summary>
    public string m_playerDoorText = "";
    public List<string> m_listPlayerDoor;
    public string m_aiDoorText = "";
    public List<string> m_listAiDoor;
    public int m_playerDoorNum, m_aiDoorNum;

    public int SelfIndex { get => m_selfIndex; set => m_selfIndex = value; }
    public int Id => m_id;
    public string BattleMap => m_battleMap;
    public int PlayerBullet => m_playerBullet;
    public int AiBullet => m_aiBullet;
    public string AiFireInterval => m_aiFireInterval;
    public int PlayerDoorNum => m_playerDoorNum;
    public int AiDoorNum => m_aiDoorNum;

    static List<string> Split(string text, ref List<string> list) => text == "" ? [] : list ??= [.. text.Split('#')];
    static string At(List<string> list, int index) => index < list.Count ? list[index] : "";

    public string GetPlayerDoor(int index) => At(Split(m_playerDoorText, ref m_listPlayerDoor), index);
    public string GetAiDoor(int index) => At(Split(m_aiDoorText, ref m_listAiDoor), index);
    public int GetPlayerDoorCount() => Split(m_playerDoorText, ref m_listPlayerDoor).Count;
    public int GetAiDoorCount() => Split(m_aiDoorText, ref m_listAiDoor).Count;
}
