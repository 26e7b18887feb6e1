namespace vuskPimzoZadiEnter;

/// <summary>Loads the cannon with balls that paint others.</summary>
public class ItemColor : Item
{
    public override void DoTask()
    {
        base.DoTask();
        if (flyingSphere.isNormal) Load(BallShooter.instance.CreateColor);
        else Reward(3);
    }
}
