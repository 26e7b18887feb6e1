namespace RunAndShootEnter;

/// <summary>How much a strike has taken.</summary>
public class ShowCutHpUI : Component
{
    public Label scoreNum;
}
