namespace vuskPimzoZadiEnter;

/// <summary>A booster that lets bombs rain.</summary>
public class ItemRainBomb : Item
{
    public override void DoTask()
    {
        base.DoTask();
        if (flyingSphere.isNormal) EndFlight();
        Reward(0);
    }
}
