namespace vuskPimzoZadiEnter;

/// <summary>A booster that rolls the chains back.</summary>
public class ItemBackward : Item
{
    public override void DoTask()
    {
        base.DoTask();
        if (flyingSphere.isNormal) EndFlight();
        Reward(4);
    }
}
