namespace RuduvOdururoEnter;

// Texts of shops, and of dialogs about what one owns.
public partial class RuduvOdururoEnter
{
    /// <summary>The bars of a gun.</summary>
    public string capacityText = "弹容量", rangeText = "范围", shotsText = "连发";
}
