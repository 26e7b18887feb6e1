/*
 * Rewrites the label from the player data on waking and at each RefreshMoneyEvent, whose own
 * content is not read.
 */
namespace GoodMiner;

/// <summary>Always shows the player's money.</summary>
public class AutoRefreshCoin : BaseMonoBehaviour
{
    public Label moneyText;

    public override void Awake()
    {
        AddEvent(typeof(EventConfig.RefreshMoneyEvent), _ => Refresh());
        Refresh();
    }

    void Refresh() => moneyText.text = GI.Data.money.ToString();
}
