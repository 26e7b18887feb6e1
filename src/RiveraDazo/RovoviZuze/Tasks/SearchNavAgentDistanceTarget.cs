using RiveraDazo.RovoviZuze.Game.Script.Tag;

/// <summary>The step on which the hero's bars will run out, or the top when they are enough.</summary>
[Serializable]
public class SearchNavAgentDistanceTarget : SearchTop
{
    /// <summary>The foot of that stairway.</summary>
    public TreeVariable<GameObject> CenterPointReturnObject = new();

    protected override GameObject Find(MapEnterManager area)
    {
        StairwayTag stairway = area.GetMaxDistancePointByColor(hero.ColorType);
        if (stairway == null) stairway = area.GetMinDestinationPointByCount();
        if (stairway == null) return Finish();
        CenterPointReturnObject.value = stairway.StartPoint.gameObject;
        return area.GetMaxDistancePointByCount(stairway, hero.ColorType, hero.Count);
    }
}
