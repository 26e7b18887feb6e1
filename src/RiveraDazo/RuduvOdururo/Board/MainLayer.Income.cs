using System.Collections;

namespace RuduvOdururoEnter;

// Coins: how they fly in, what speeds them up, and what came while the player was away.
public partial class MainLayer
{
    /// <summary>Icons of a reward.</summary>
    const int Icons = 20;

    /// <summary>Seconds that count as no absence.</summary>
    const ulong ShortBreak = 299;

    public List<int> tempAirIds = new();

    /// <summary>What the guns earned meanwhile.</summary>
    public double tempCoin;
    public RunningTask profitRateCor, quickRateCor, delAreaPlane;

    /// <summary>The coin of the top bar jumps.</summary>
    public bool isScaleCoin;

    /// <summary>The last absence, in seconds.</summary>
    public ulong _time;

    public void CoinBeat()
    {
        if (isScaleCoin) return;
        isScaleCoin = true;
        Transform coin = TopDlg._instance.coinImg.transform;
        Tweens.Sequence().Append(coin.TweenScale(1.2f, 0.1f)).Append(coin.TweenScale(1, 0.1f)).Call(() => isScaleCoin = false).TiedTo(this);
    }

    public void CoinCollect(double count) => Collect(1, TopDlg._instance.coinImg, count);
    public void DiamondsCollect(double count) => Collect(0, TopDlg._instance.diamondsImg, count);
    void Collect(int icon, GameObject counter, double count) => UIAnimPool._instance.Create(icon, Vector3.zero, counter, Icons, count, RefreshNum, null, true);

    void Restart(ref RunningTask task, IEnumerator steps)
    {
        StopTask(task);
        task = StartTask(steps);
    }

    public void ProfitRate() => Restart(ref profitRateCor, Boost(() => AppData.Instance.ProfitRateTime -= Clock.unscaledDeltaTime, () => AppData.Instance.ProfitRateTime, on => AppData.Instance.tankProfitRate = on ? 5 : 1));
    public void QuickRate() => Restart(ref quickRateCor, Boost(() => AppData.Instance.curQuickTime -= Clock.unscaledDeltaTime, () => AppData.Instance.curQuickTime, on => AppData.Instance.quickRate = on ? 2 : 1));

    static IEnumerator Boost(Action run, Func<float> left, Action<bool> set)
    {
        yield return null;
        while (left() > 0)
        {
            run();
            set(true);
            yield return null;
        }
        set(false);
        yield return null;
    }

    public void ShowAirportManager()
    {
        guideBuyTankBtn.Show();
        ProfitRate();
    }

    /// <summary>A gun was thrown away. Kept: nobody is paid for it.</summary>
    public void DelAreaPlane(double coin) => Restart(ref delAreaPlane, Pause());

    static IEnumerator Pause()
    {
        yield return Wait.Seconds(0.2f);
    }

    public void OfflineCoin()
    {
        AppData data = AppData.Instance;
        tempAirIds = data.airIds.FindAll(id => id > 0);
        data.averageProfit = GunItem.Income(tempAirIds);
        tempCoin = Math.Min(data.outSpanTime, data.maxOutSpanTime) * (double)data.averageProfit;
    }

    public void ShowDlgOffline()
    {
        _time = AppData.Instance.TimInterval();
        if (_time > ShortBreak) UIManager.Instance.ShowDlg<OfflineDlg>(null);
    }

    /// <summary>Beginners are not asked yet.</summary>
    public IEnumerator IShowDlgOrder()
    {
        if (!BaseGuide.IsDone(GuideId.BuyTankBtn) || !BaseGuide.IsDone(GuideId.SynthesisTank)) yield break;
        yield return null;
        ShowDlgOffline();
    }
}
