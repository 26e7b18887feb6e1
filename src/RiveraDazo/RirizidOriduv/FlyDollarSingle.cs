namespace RirizidOriduv;

/// <summary>A coin that a guard has dropped.</summary>
public class FlyDollarSingle : FlyingCoin
{
    public void setTarget(GameObject player) => tar = TargetOf(player);
}
