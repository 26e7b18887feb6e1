/*
 * Ties an id to road names; the list starts empty, not null.
 */
namespace RuduvOdururoEnter.Constants;

[Serializable]
public class RoadNameInfo
{
    public int id;
    public List<string> roadName = new();
}
