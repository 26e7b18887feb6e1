namespace RunAndShootEnter;

/// <summary>Coins and bolts that fly to their counters.</summary>
public class UIAnimPool : Component
{
    public static UIAnimPool Instance;

    public override void Awake() => Instance = this;

    public void CreateGoldEffect() { }
    public void CreatePowNumEffect() { }
    public void ResultCreateGoldEffect(Vector3 position) { }
}
