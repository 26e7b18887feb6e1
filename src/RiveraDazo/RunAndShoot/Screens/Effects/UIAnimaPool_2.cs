namespace RunAndShootEnter;

/// <summary>Rewards that fly during a run. (The name is fixed.)</summary>
public class UIAnimaPool_2 : FlyingRewards
{
    public static UIAnimaPool_2 Instance;

    /// <summary>Coins of the road.</summary>
    public UIAnimItemInfo eatGoldInfo;

    public override void Awake()
    {
        Instance = this;
        base.Awake();
    }

    public void CreateEatGoldEffect(Vector3 startPos) => Spray(SoundType.EatGold, eatGoldInfo, startPos);
}
