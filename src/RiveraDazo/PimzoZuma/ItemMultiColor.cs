namespace vuskPimzoZadiEnter;

/// <summary>Loads the cannon with balls of all colours.</summary>
public class ItemMultiColor : Item
{
    public override void DoTask()
    {
        base.DoTask();
        if (!flyingSphere.isNormal)
        {
            Reward(2);
            return;
        }
        flyingSphere.MyDestroy();
        BallShooter.instance.CreateMultiColors();
    }
}
