/*
 * Fills its shop items from the settings at the start, and gives coins with a reward popup when
 * OnRewarded is called.
 */
using ZAZIzeves.Scripts.Assets;
using ZAZIzeves.Scripts.Scriptables;

namespace ZAZIzeves.Scripts.Popups;

/// <summary>The shop for coins, the largest offer first.</summary>
public class ShopPopup : Popup
{
    public GameSettings gameSettings;
    public ShopSettings shopSettings;
    public ShopItem[] shopItems = [];

    public override void Start()
    {
        (gameSettings, shopSettings) = (ResourceAssets.Instance.gameSettings, ResourceAssets.Instance.shopSettings);
        // Offers of 100, 500 and 250 coins go to items 0, 1 and 2 as 500, 250 and 100. There must
        // be at least as many shopItems as offers.
        foreach ((int i, ShopItemEditor offer) in shopSettings.shopItems.OrderByDescending(offer => offer.coins).Index())
        {
            shopItems[i].productID = offer.productID;
            shopItems[i].coinsCounter.SetValue(offer.coins);
        }
    }

    public void OnRewarded()
    {
        game.coins.IncrementValue(gameSettings.coinsReward);
        ((RewardPopup)popups.rewardPopup.Show()).SetReward(RewardTypes.Coins);
        Hide();
    }
}
