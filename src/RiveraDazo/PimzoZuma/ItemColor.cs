namespace vuskPimzoZadiEnter;

/// <summary>Loads the cannon with balls that paint others.</summary>
public class ItemColor : Item
{
    public override void DoTask()
    {
        base.DoTask();
        if (!flyingSphere.isNormal)
        {
            Reward(3);
            return;
        }
        flyingSphere.MyDestroy();
        BallShooter.instance.CreateColor();
    }
}
