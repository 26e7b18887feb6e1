namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>The calendar of daily prizes.</summary>
public class SignInPanel : BasePanel
{
    public override void InitComponents() { }
}
