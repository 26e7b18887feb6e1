namespace StackLadderEnter;

/// <summary>The stairs. Coins that were picked up there lie there again in the next run.</summary>
public class FinalProxy : Component
{
    public List<GameObject> coinList = new();

    public override void Awake()
    {
        Transform coins = transform.Find("coin");
        if (coins == null) return;
        foreach (Transform coin in coins) coinList.Add(coin.gameObject);
    }

    public override void OnEnable()
    {
        foreach (GameObject coin in coinList) coin.SetActive(true);
    }
}
