namespace RunAndShootEnter;

/// <summary>Shows the gold that came without playing.</summary>
public class FreeGoldShow : Component
{
    public static FreeGoldShow Instance;

    public override void Awake() => Instance = this;

    public void GetAwardRefresh() { }
}
