/*
 * Refills the lives, either for coins or as a reward, and closes itself at once if they are full
 * already.
 */
using ZAZIzeves.Scripts.Assets;
using ZAZIzeves.Scripts.GameGUI;
using ZAZIzeves.Scripts.Scriptables;

namespace ZAZIzeves.Scripts.Popups;

public class LifeShop : Popup
{
    public GameSettings gameSettings;
    public GUICounter price;

    public override void OnEnable()
    {
        gameSettings = ResourceAssets.Instance.gameSettings;
        price.SetValue(gameSettings.refillLifeCost);
        if (game.IsLifeFull()) Hide();
    }

    public void BuyLife()
    {
        // Without a successful purchase the shop stays open and no life is restored.
        if (!game.Purchasing(gameSettings.refillLifeCost)) return;
        game.lives.RestoreDefault();
        Hide();
    }

    public void OnRewarded()
    {
        game.lives.RestoreDefault();
        ((RewardPopup)popups.rewardPopup.Show()).SetReward(RewardTypes.Life);
        // Hidden after the reward is shown, so that Hide finds a popup that may still need the
        // darkness.
        Hide();
    }
}
