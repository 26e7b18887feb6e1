/// <summary>The top of the stairway on which the hero has built most, else of one on which few build.</summary>
[Serializable]
public class SearchNavAgentTarget : SearchTop
{
    protected override GameObject Find(MapEnterManager area)
    {
        GameObject top = area.GetDestinationPointByColor(hero.ColorType);
        if (top == null) top = area.GetDestinationPointByCount();
        return top != null ? top : Finish();
    }
}
