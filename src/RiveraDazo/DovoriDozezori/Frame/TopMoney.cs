/*
 * Shows AppData's money in a label. RefreshMoney compares it with the last settled amount,
 * _moneyNum, and counts from one to the other in 0.4 seconds; OnEnable makes both equal, so
 * opening shows the sum at once.
 */
namespace DovoriDozezoriEnter;

/// <summary>The player's money, counted up.</summary>
public class TopMoney : Component
{
    public static TopMoney instance;

    public GameObject moneyIcon;
    public Label moneyNum;
    public ClipPlayer moneyAnim;
    double _moneyNum;
    Tween mMoneySequence;

    public override void Awake() => instance = this;

    public override void OnEnable()
    {
        _moneyNum = AppData.instance.moneyNum;
        RefreshMoney();
    }

    public void RefreshMoney()
    {
        double money = AppData.instance.moneyNum;
        mMoneySequence?.Stop();
        if (_moneyNum == money) Show(money);
        else
            mMoneySequence = Tweens.To(() => (float)_moneyNum, v => Show(v), (float)money, 0.4f).TiedTo(gameObject).OnEnd(() =>
            {
                // Read again from the record, because the tween counts in float, which no longer
                // holds every whole number above 16,777,216.
                _moneyNum = AppData.instance.moneyNum;
                Show(_moneyNum);
            });
        if (MainLayer.instance != null && MainLayer.instance.gameObject.activeInHierarchy) MainLayer.instance.HeroItemInit();
    }

    /// <summary>
    /// Cuts the fraction instead of rounding: 99.9 shows as 99.
    /// </summary>
    void Show(double money) => moneyNum.text = Math.Truncate(money).ToString("F0");
}
