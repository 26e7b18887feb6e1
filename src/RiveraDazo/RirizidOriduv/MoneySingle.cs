namespace RirizidOriduv;

/// <summary>A coin that lies in the level.</summary>
public class MoneySingle : FlyingCoin
{
    public override void OnTriggerEnter(Collider other)
    {
        if (other.name == "Character") tar = TargetOf(other.gameObject);
    }
}
