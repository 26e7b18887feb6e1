namespace vuskPimzoDTZEnter;

/// <summary>An enemy's purse.</summary>
public class GiveCoinWhenDie : Component
{
    public float chanceSpawnCoin = 0.35f;

    /// <summary>The worth of a coin; the greater number is never reached.</summary>
    public int coinGiveMin = 5, coinGiveMax = 10;
    public CoinController coinPre;

    public void GiveCoin()
    {
        if (Chance.value < chanceSpawnCoin) PimzoDTZEnter.Make(coinPre, transform.position).Init(Chance.Range(coinGiveMin, coinGiveMax));
    }
}
