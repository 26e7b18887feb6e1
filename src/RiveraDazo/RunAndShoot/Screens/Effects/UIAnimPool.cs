namespace RunAndShootEnter;

/// <summary>Rewards that fly over dialogs.</summary>
public class UIAnimPool : FlyingRewards
{
    public static UIAnimPool Instance;

    public override void Awake()
    {
        Instance = this;
        base.Awake();
    }
}
