namespace vuskPimzoZadiEnter;

/// <summary>Something that flies to where it is counted.</summary>
public class Coin : Component
{
    public void OnMoveComplete() => Destroy(gameObject);
}
