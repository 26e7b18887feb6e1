/*
 * Spends a booster when its button is clicked and starts the effect. OnClick first ignores clicks
 * outside a running level, then opens the shop if the stock is empty, then asks CanUse. Only after
 * that does it lower the stock and pick the effect by boosterID.
 */
using vusk;
using vuskPimzoZadiEnterHallimore;

namespace vuskPimzoZadiEnter;

/// <summary>The button of a booster.</summary>
public class FooterBooster : Component
{
    public int boosterID;

    /// <summary>Shows the stock.</summary>
    public BoosterNumber boosterNumber;

    public void OnClick()
    {
        MainController main = MainController.instance;
        // Before the level has come, or once it is decided, one would be wasted.
        if (main.attacks == null || main.status == MainController.Status.Completed || PimzoZadiEnter.Instance.State() == GAME_STATE.FINISH) return;
        // The stock is read by the display's id but spent by this button's, so both must be set
        // alike.
        if (Utils.GetBoosterNumber(boosterNumber.boosterID) < 1)
        {
            var shop = (ShopDialog)DialogController.instance.GetDialog(DialogType.Shop);
            shop.SelectTab(0);
            DialogController.instance.ShowDialog(shop, DialogShow.REPLACE_CURRENT);
            return;
        }
        // Asked before the stock is lowered, so that a refused click costs nothing.
        if (!CanUse()) return;
        Utils.ChangeBoosterNumber(boosterID, -1);
        switch (boosterID)
        {
            case 0: MonoUtils.instance.StartTask(MonoUtils.instance.RainBomb()); break;
            case 1: BallShooter.instance.CreateBomb(); break;
            case 2: BallShooter.instance.CreateMultiColors(); break;
            case 3: BallShooter.instance.CreateColor(); break;
            case 4: MainController.instance.Backward(); break;
        }
    }

    bool CanUse()
    {
        Sphere muzzle = BallShooter.instance.slots[0].sphere;
        // Refuses when the first slot is empty, while loading, or when the ball there already has
        // that type.
        bool Differs(Sphere.Type type) => muzzle != null && muzzle.type != type && !BallShooter.instance.isLoading;
        // The numbers match the switch in OnClick, so a new booster needs a case in both. Booster
        // 0 wants two balls in sight because RainBomb stops with fewer.
        return boosterID switch
        {
            0 => GameState.IsNormal() && MonoUtils.instance.GetBallPositions().Count >= 2,
            1 => Differs(Sphere.Type.Bomb),
            2 => Differs(Sphere.Type.MultiColor),
            3 => Differs(Sphere.Type.Color),
            4 => GameState.IsNormal(),
            _ => false,
        };
    }
}
