namespace DrawPunchEnter;

/// <summary>One arrow. Its object turns about the middle of the screen, and the picture stands out from there.</summary>
public class DirItemView(GameObject item)
{
    public readonly GameObject itemGo = item;
    public readonly Rectangle dirRT = (Rectangle)item.transform, iconRT = (Rectangle)item.transform.Find("imgArrow");

    public void SetData() => Util.SetActiveExten(itemGo, true);
    public void ClearData() => Util.SetActiveExten(itemGo, false);
}
