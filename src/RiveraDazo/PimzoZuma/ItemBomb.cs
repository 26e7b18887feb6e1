/*
 * Loads bombs when a normal ball catches it; other balls earn booster 1 instead.
 */
namespace vuskPimzoZadiEnter;

/// <summary>Loads the cannon with bombs.</summary>
public class ItemBomb : Item
{
    public override void DoTask()
    {
        base.DoTask();
        if (flyingSphere.isNormal) Load(BallShooter.instance.CreateBomb);
        else Reward(1);
    }
}
