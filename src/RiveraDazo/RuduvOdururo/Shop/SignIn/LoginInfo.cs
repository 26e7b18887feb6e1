namespace RuduvOdururoEnter;

/// <summary>A day of the sign-in calendar.</summary>
public class LoginInfo : Component
{
    public int index;
    public Label day;
    public List<Image> rewardImage = new();
    public int diaNum;

    /// <summary>Its text is the amount; switched off on days that bring a gun.</summary>
    public Label rewardNum;
    public GameObject current, got;
}
