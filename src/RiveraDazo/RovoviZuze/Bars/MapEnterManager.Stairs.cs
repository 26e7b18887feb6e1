using RiveraDazo.RovoviZuze.Game.Script;
using RiveraDazo.RovoviZuze.Game.Script.Tag;

public partial class MapEnterManager
{
    /// <summary>Builds the steps of all stairways, each a step's height and depth after the one below.</summary>
    public void GeneratorHalfPace(int count)
    {
        (Vector3 place, Vector3 size) = (HalfPaceObj.transform.localPosition, HalfPaceObj.transform.localScale);
        foreach (StairwayTag stairway in StairwayTags)
        {
            for (int a = 0; a < count; a++)
            {
                var step = Copy(HalfPaceObj, stairway.Root).GetComponent<HalfPaceTag>();
                step.SetIndex(a);
                stairway.Add(step);
                step.name = HalfPaceObj.name + a;
                step.transform.localPosition = new Vector3(0, place.y + size.y * a, place.z + size.z * a);
            }
            stairway.Sort();
        }
    }

    /// <summary>The stairway with most steps of a colour; none when there is no such step.</summary>
    public StairwayTag GetMaxDistancePointByColor(BarColorType colorType) =>
        StairwayTags.Where(stairway => stairway.GetCountByColorType(colorType) > 0).MaxBy(stairway => stairway.GetCountByColorType(colorType));

    public GameObject GetDestinationPointByColor(BarColorType colorType) => Top(GetMaxDistancePointByColor(colorType));

    /// <summary>The stairway on which the fewest colours build.</summary>
    public StairwayTag GetMinDestinationPointByCount() => StairwayTags.MinBy(stairway => stairway.GetColorTypeCount());

    public GameObject GetDestinationPointByCount() => Top(GetMinDestinationPointByCount());

    static GameObject Top(StairwayTag stairway) => stairway == null ? null : stairway.DestinationPoint.gameObject;

    /// <summary>The step on which so many bars run out, or the stairway's top.</summary>
    public GameObject GetMaxDistancePointByCount(StairwayTag stairwayTag, BarColorType colorType, int count)
    {
        HalfPaceTag target = stairwayTag.GetTargetByHalfPaceTag(stairwayTag.GetCoiledCountByColorType(colorType), count, out int remainder);
        return target != null && remainder < 1 ? target.gameObject : Top(stairwayTag);
    }
}
