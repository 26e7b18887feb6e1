namespace vuskPimzoZadiEnter;

/// <summary>Loads the cannon with balls of all colours.</summary>
public class ItemMultiColor : Item
{
    public override void DoTask()
    {
        base.DoTask();
        if (flyingSphere.isNormal) Load(BallShooter.instance.CreateMultiColors);
        else Reward(2);
    }
}
