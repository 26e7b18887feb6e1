/*
 * Describes one row of a ranking, whose score is text, not a number.
 */
namespace RuduvOdururoEnter;

[Serializable]
public class RankInfo
{
    public int rankIndex;
    public string id, nickName, avatarUrl, score;
}
