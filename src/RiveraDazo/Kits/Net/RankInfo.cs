namespace RiveraDazo.Kits.Net;

/// <summary>A row of a ranking.</summary>
[Serializable]
public class RankInfo
{
    public int rankIndex;
    public string id = "", nickName = "", avatarUrl = "", score = "";
}
