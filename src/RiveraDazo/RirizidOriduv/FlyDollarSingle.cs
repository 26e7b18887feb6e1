namespace RirizidOriduv;

/// <summary>A coin that a guard has dropped.</summary>
public class FlyDollarSingle : FlyingCoin
{
    public void setTarget(GameObject player)
    {
        // Its fall would grow faster than it can follow a running player.
        GetComponent<Body>().isKinematic = true;
        tar = TargetOf(player);
    }
}
