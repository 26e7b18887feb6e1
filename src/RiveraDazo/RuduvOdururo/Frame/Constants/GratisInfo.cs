/*
 * Pairs a day with a count, both 0 until set.
 */
namespace RuduvOdururoEnter.Constants;

[Serializable]
public class GratisInfo
{
    public int day, count;
}
