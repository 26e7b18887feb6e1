namespace vuskPimzoZadiEnter;

/// <summary>Coins fly to the purse; the ball flies on, but is no shot any more.</summary>
public class ItemCoin : Item
{
    public override void DoTask()
    {
        base.DoTask();
        MainController.instance.FlyCoins(transform.position);
        GameState.EndFlying();
    }
}
