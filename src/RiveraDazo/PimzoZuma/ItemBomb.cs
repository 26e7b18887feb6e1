namespace vuskPimzoZadiEnter;

/// <summary>Loads the cannon with bombs.</summary>
public class ItemBomb : Item
{
    public override void DoTask()
    {
        base.DoTask();
        if (!flyingSphere.isNormal)
        {
            Reward(1);
            return;
        }
        flyingSphere.MyDestroy();
        BallShooter.instance.CreateBomb();
    }
}
