/*
 * Draws power or gold as it opens, and pays it when the exit button is pressed. The draw is kept
 * in isPowNumPanel, so what is paid is what was shown.
 */
namespace RunAndShootEnter;

/// <summary>A gift of power or gold.</summary>
public class GiftDlg : PopUp
{
    const int Power = 5, Gold = 50;

    public GameObject powNumPanel, coinPanel;
    bool isPowNumPanel;

    public override void OnEnable()
    {
        // 50 still gives gold, 51 gives power.
        isPowNumPanel = Chance.Range(0, 100) > 50;
        powNumPanel.SetActive(isPowNumPanel);
        coinPanel.SetActive(!isPowNumPanel);
        base.OnEnable();
    }

    public void Btn_OnExitClick()
    {
        if (isPowNumPanel)
        {
            PowMgr.Instance.AddPow(Power, true);
            UIAnimPool.Instance.CreatePowNumEffect();
        }
        else
        {
            UIAnimaPool_2.Instance.CreateGoldEffect();
            CurrencyMgr.Instance.AddCurrency(CurrencyType.Gold, Gold);
        }
        Shut();
    }
}
