/*
 * Mirrors the state of the game in the top bar. Money comes by itself through GameManager's
 * OnMoneyNumberChange, while wall, enemies and wave are pushed in through the Update methods. The
 * pause button stops time and opens PausePanel, which sets the pace again when the player goes on.
 */
namespace ZoraVurEzororu;

/// <summary>The top: level, wave, wall, enemies, money, and the pause button.</summary>
public class GamePanel : GamePanelProperty
{
    const int ClickSound = 2;

    /// <summary>Of the ground behind the money: for each digit, and for the coin beside them.</summary>
    const float Digit = 21, Coin = 43, Height = 47;

    [NotStored] public bool isPause;

    /// <summary>A red edge around the screen, for a blow that hits the wall.</summary>
    public Animator hurt;

    /// <summary>Coins fly to it.</summary>
    public Rectangle coinIcon => MoneyIcon_Ima.rectangle;
    public Rectangle coinParent => Money_Rec;

    public override void Start()
    {
        isPause = false;
        // Once the game is over, there is nothing left to pause, so the button goes.
        GameManager.Instance.OnGameOver += _ => Pause_Btn.gameObject.SetActive(false);
        Level_1_Tex.text = CSVManager.Instance.GetLang(ZoraVurEzororuEnter.Level);
        Wave_1_Tex.text = CSVManager.Instance.GetLang(ZoraVurEzororuEnter.Wave);
    }

    public override void Show()
    {
        base.Show();
        Level_2_Tex.text = ZoraVurEzororuEnter.Instance.levelId.ToString();
        GameManager.Instance.OnMoneyNumberChange += ShowMoney;
        // The event reports only changes, so the present amount is drawn once by hand.
        ShowMoney(GameManager.Instance.moneyNumber);
    }

    void ShowMoney(int money)
    {
        MoneyNumber_Tex.text = money.ToString();
        // The ground grows with the text: 1250 has four digits, which makes 4 * 21 + 43 = 127.
        MoneyBG_Ima.rectangle.sizeDelta = new Vector2(MoneyNumber_Tex.text.Length * Digit + Coin, Height);
    }

    public void UpdatePlayerHPUI(float currentHp, float maxHp)
    {
        float share = currentHp / maxHp;
        // fillAmount still holds the share last drawn, so it must be compared before it is set
        // below. Going from 100 to 80 of 100 gives 0.8 < 1 and plays the blow; healing plays
        // nothing.
        if (share < CurrentHp_Ima.fillAmount && isShowing)
        {
            hurt.Play("HittedEffect", 0, 0);
            // A punch cut off halfway would leave the icon at a wrong size for the next one to
            // start from, hence the jump to its end.
            Tweens.Stop(PlayerIcon_Ima.transform, jumpToEnd: true);
            PlayerIcon_Ima.transform.PunchScale(Vector3.one * 0.25f, 0.25f);
        }
        CurrentHp_Ima.fillAmount = share;
        HpNumber_Tex.text = currentHp + " / " + maxHp;
    }

    public void UpdateEnemyNumberUI(int number) => EnemyText_Tex.text = "X" + number;

    /// <summary>
    /// Kept between 1 and the total: wave 0 of 5 reads "1/5", wave 6 of 5 reads "5/5".
    /// </summary>
    public void UpdateWaveNumber(int currentWave, int totalWave) => Wave_2_Tex.text = Math.Max(1, Math.Min(currentWave, totalWave)) + "/" + totalWave;

    public override void OnPauseBtnClick()
    {
        isPause = !isPause;
        GameManager.Instance.SetTimeScale(0);
        UIManager.Instance.ShowPanel<PausePanel>();
        AudioManager.Instance.PlayAudio(transform, ClickSound, 0);
    }

    public override void Adapt(int dpiType)
    {
        base.Adapt(dpiType);
        // Unlike IsTablet, this comparison doesn't throw on an unknown kind; it just leaves the
        // layout alone.
        if (dpiType != (int)GandryToolKit.DeviceDPIType.iPad) return;
        PlayerHp_Rec.localScale = EnemyNumber_Rec.localScale = Vector3.one * 0.74f;
        PlayerHp_Rec.anchoredPosition = new Vector2(0, -121);
        EnemyNumber_Rec.anchoredPosition = new Vector2(291, -147);
    }
}
