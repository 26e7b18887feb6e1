namespace UI.SceneUIExtendMini;

/// <summary>The same for the panels of mini-games.</summary>
public class ScrollRectItem : global::ScrollRectItem
{
    /// <summary>Here scripts keep what they like in these too.</summary>
    public new object refers, fdata;
}
