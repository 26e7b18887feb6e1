/*
 * The list starts empty, so an answer made for a connection error holds no rows rather than null.
 */
namespace RiveraDazo.Kits.Net;

[Serializable]
public class RankResponse : ResponseData
{
    public List<RankInfo> rankInfos = new();
    public int selfRankIndex;
}
