namespace RunAndShootEnter;

/// <summary>The same for coins of the road. (The name is fixed.)</summary>
public class UIAnimaPool_2 : Component
{
    public static UIAnimaPool_2 Instance;

    public override void Awake() => Instance = this;

    public void CreateGoldEffect() { }
    public void CreateGoldEffect(Vector3 point) { }
    public void CreateEatGoldEffect(Vector3 point) { }
}
