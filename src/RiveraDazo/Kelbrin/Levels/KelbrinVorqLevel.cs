using System.Collections;
using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>A level and its coins: enough of them collected win it, too few left in play lose it.</summary>
public class KelbrinVorqLevel : VorqLevel
{
    /// <summary>Seconds from the decision to the report, and until a collected coin that makes room is gone.</summary>
    const float ReportAfter = 1, GoneAfter = 0.2f;

    public KelbrinLevelConfig config;

    /// <summary>All of them, sleeping and hidden ones too.</summary>
    [NotStored] public KelbrinLevel_Coin[] coins = [];
    [NotStored] public List<KelbrinLevel_Coin> coinsSleeping = new(), coinsOut = new(), coinsDestroyed = new();
    [NotStored] public int collectedCount;
    [NotStored] public KelbrinLevel_Collector[] collectors = [];
    [NotStored] public KelbrinLevel_MovablePin[] movablePins = [];
    [NotStored] public KelbrinLevel_SinglePin[] singlePins = [];
    [NotStored] public KelbrinLevel_End levelEnd;
    [NotStored] public KelbrinLevel_Cam levelCam;
    [NotStored] public bool isWin, isLose;

    public int coinsCount => coins.Length;
    public int sleepingCount => coinsSleeping.Count;
    public int outCount => coinsOut.Count;
    public int destroyedCount => coinsDestroyed.Count;

    /// <summary>How many are still wanted.</summary>
    public int resetNeedCount => config.targetCoin - collectedCount;

    /// <summary>Most of what is lost never touched gold.</summary>
    internal bool isGreyLost => 2 * coinsOut.Concat(coinsDestroyed).Count(coin => coin.isInActive) > outCount + destroyedCount;

    /// <summary>How many are still in play.</summary>
    public int resetCount => coinsCount - collectedCount - outCount - sleepingCount - destroyedCount;

    /// <summary>A pin can still set coins free.</summary>
    internal bool canMoveOn => singlePins.Any(pin => !pin.isFuncDone) || movablePins.Any(pin => !pin.wasAtEnd);

    /// <summary>Of the pins that nobody has pulled or moved to their end yet.</summary>
    internal IEnumerable<Transform> neededHandles =>
        singlePins.Where(pin => !pin.isFuncDone && !pin.isFunctioning).Select(pin => pin.piviotTran).Concat(movablePins.Where(pin => !pin.wasAtEnd).Select(pin => pin.piviotTran));

    public float collectPercent => (float)collectedCount / config.targetCoin;

    public override void Start() => VorqGame.RegisterOnAsyncInited(() =>
    {
        KelbrinLevelConfig[] table = Managers.config.levelConfigs;
        if (Managers.progress.testLevel == null && levelIndex >= 1 && levelIndex <= table.Length) config.targetCoin = table[levelIndex - 1].targetCoin;
    });

    public override void ToData()
    {
        base.ToData();
        foreach (SplineComputeObject piece in GetComponentsInChildren<SplineComputeObject>()) piece.ToData();
    }

    public override void FromData()
    {
        base.FromData();
        foreach (SplineComputeObject piece in GetComponentsInChildren<SplineComputeObject>()) piece.FromData();
    }

    /// <summary>Makes all that was placed anew, and gathers it.</summary>
    public IEnumerator Init()
    {
        ToData();
        FromData();
        yield return null;
        Managers.sounds.PlaySfxForAWhile("ball multiplier pop", 2);
        collectors = GetComponentsInChildren<KelbrinLevel_Collector>();
        ShareNumber();
        coins = GetComponentsInChildren<KelbrinLevel_Coin>(true);
        movablePins = GetComponentsInChildren<KelbrinLevel_MovablePin>();
        singlePins = GetComponentsInChildren<KelbrinLevel_SinglePin>();
        levelEnd = GetComponentInChildren<KelbrinLevel_End>();
        levelCam = GetComponentInChildren<KelbrinLevel_Cam>();
        levelEnd.SetTexture(Managers.config.endTexture);
        foreach (KelbrinLevel_MovablePin pin in movablePins) pin.SetAsZero();
        for (int i = 0; i < coins.Length; i++) coins[i].name = string.Format("coin_{0}", i);
    }

    /// <summary>Cups are filled together: one number stands between them.</summary>
    void ShareNumber()
    {
        if (collectors.Length == 0) return;
        UI3D shown = collectors[0].ui3d;
        shown.offset.x = collectors.Average(cup => cup.transform.position.x) - collectors[0].transform.position.x;
        foreach (KelbrinLevel_Collector cup in collectors) cup.ui3d.GetComponentInChildren<Label>(true).enabled = cup.ui3d == shown;
    }

    public override void FixedUpdate()
    {
        if (!VorqGame.Running || resetCount >= resetNeedCount) return;
        if (!Lose()) return;
        StartTask(ReportLater(false, () => string.Format("lose ,not enough coin : {0}/{1}, sleeping-> {2},out-> {3},collect-> {4}",
            resetCount, resetNeedCount, sleepingCount, outCount, collectedCount)));
    }

    /// <summary>Shows that the level is lost, unless it is decided already.</summary>
    /// <returns>Whether this decided it.</returns>
    internal bool Lose()
    {
        if (isWin || isLose) return false;
        isLose = true;
        foreach (KelbrinLevel_Collector one in collectors) one.ShowPercent(0);
        Managers.sounds.PlaySfxForAWhile("lose", Managers.progress.endSeconds);
        Managers.ui.OnGameEndRun(false);
        return true;
    }

    internal IEnumerator ReportLater(bool won, Func<string> text)
    {
        yield return Wait.Seconds(ReportAfter);
        if (!VorqGame.Running) yield break;
        Log.Info(text());
        Managers.progress.End(won);
    }

    /// <param name="coin">The coin.</param>
    /// <param name="add">Off: it counts no longer.</param>
    /// <param name="collector">Where it lies.</param>
    public void Collect(KelbrinLevel_Coin coin, bool add, KelbrinLevel_Collector collector)
    {
        if (add) collector.coinsCollected.Add(coin);
        else collector.coinsCollected.Remove(coin);
        collectedCount += add ? 1 : -1;
        if (collectedCount < config.targetCoin || isWin || isLose) return;
        isWin = true;
        if (Managers.progress.testLevel == null) VorqGame.Instance.onCelebrate?.Invoke();
        float seconds = Managers.progress.endSeconds;
        Managers.effects.PlayVfxForAWhile("Vfx_Confetti", seconds, levelEnd.transform.position + new Vector3(-7, 0, 0), Rotation.Euler(-110, -90, 90));
        Managers.sounds.PlaySfxForAWhile("win", seconds);
        foreach (KelbrinLevel_Collector one in collectors) one.StopEffect();
        Managers.ui.OnGameEndRun(true);
        StartTask(ReportLater(true, () => string.Format("game win ;count-> {0}", collectedCount)));
    }

    public void CoinOut(KelbrinLevel_Coin coin) => coinsOut.Add(coin);
    public void CoinSleep(KelbrinLevel_Coin coin) => coinsSleeping.Add(coin);
    public void CoinAwake(KelbrinLevel_Coin coin) => coinsSleeping.Remove(coin);

    /// <summary>Takes a coin out of play. A collected one still counts as collected.</summary>
    public void DestoryCoin(KelbrinLevel_Coin coin)
    {
        if (coin.isCollected) DestoryCollectedCoin(coin, false);
        else if (!coin.isOut)
        {
            coin.Leave();
            coinsDestroyed.Add(coin);
            VorqGame.ReturnObject(coin.gameObject);
        }
    }

    /// <param name="coin">It may be gone already.</param>
    /// <param name="par">With a small fire.</param>
    public void DestoryCollectedCoin(KelbrinLevel_Coin coin, bool par)
    {
        if (coin == null || coin.isOut) return;
        coin.isOut = true;
        StartTask(Remove(coin, par));
    }

    static IEnumerator Remove(KelbrinLevel_Coin coin, bool par)
    {
        yield return Wait.Seconds(GoneAfter);
        if (coin == null) yield break;
        if (par) Managers.effects.PlayVfxForAWhile("ExplosionNovaSmallFire", 1, coin.transform.position, coin.transform.rotation);
        VorqGame.ReturnObject(coin.gameObject);
    }
}
