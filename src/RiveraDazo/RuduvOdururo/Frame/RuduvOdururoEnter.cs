using RiveraDazo.Kits;
using vusk;

namespace RuduvOdururoEnter;

/// <summary>Merge guns on a board, then run: the hero leaps by himself, time slows down, and you fire at the right moment.</summary>
public partial class RuduvOdururoEnter : GameEntry<RuduvOdururoEnter>
{
    /// <summary>They bring guns to merge before the next road. Elsewhere one sees films for them.</summary>
    const int Crates = 4;

    /// <summary>The client's step of physics, as it was at the first opening; -1 before.</summary>
    public float lastFixedDeltaTime = -1;

    /// <summary>The client's: it hears the number of each road that is won, since no card comes where a shop leads on.</summary>
    public Action<int> passed;

    /// <summary>The road that was lost last; 0 for none.</summary>
    int lostLevel;

    /// <summary>Whoever begins a lost road again at once wants to run. Later, from the wall, he comes home first, where guns are merged and bought.</summary>
    internal bool isRetry { get; private set; }

    /// <summary>Real seconds from leaving to such an opening, at the most.</summary>
    const float AtOnce = 3;

    /// <summary>When he left after the loss; he may also begin anew without leaving.</summary>
    float left;

    /// <summary>How long the lost attempts took, and those whose save point this one begins at.</summary>
    float lostAfter, before;

    protected override float played => before + base.played;

    protected override string template => "riveradazo/ruduvodururo/prefab/levelcomponents/game.prefab";
    protected override object[] Result(bool won) => won ? [true, 100] : [false, 51];

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        if (lastFixedDeltaTime == -1)
        {
            lastFixedDeltaTime = Clock.fixedDeltaTime;
            Log.Info("lastFixedDeltaTime:" + lastFixedDeltaTime);
        }
        base.Open(levelId, loader, messager);
    }

    protected override void Begin()
    {
        if (levelId < 1 || levelId > ConfigManager.Instance.pointBulletConfig.infos.Count)
        {
            RefuseLevel();
            return;
        }
        NameRows();
        (isRetry, lostLevel) = (lostLevel == levelId && Clock.unscaledTime - left < AtOnce, 0);
        // A save point belongs to the road on which it stands.
        AppData data = AppData.Instance;
        if (data.CurrentPoint != levelId) data._index = 0;
        before = isRetry && data._index > 1 ? lostAfter : 0;
        gameObj.GetComponent<RuduvOdururoLevelEnter>().Init(levelId, Commands());
        state = GAME_STATE.PLAYING;
    }

    protected override void Restart()
    {
        // The time is noted, too, or the income of the same absence would be offered again.
        QuitGame();
        base.Restart();
    }

    public void Finish()
    {
        Log.Info("Success");
        AppData.Instance.airdropCount += Crates;
        End(true);
    }

    /// <summary>Behind a shop the next road begins.</summary>
    internal void GoOn()
    {
        AppData.Instance.airdropCount += Crates;
        BeginRun();
        before = 0;
        UIManager.Instance.LVid = levelId = Math.Min(levelId + 1, ConfigManager.Instance.pointBulletConfig.infos.Count);
    }

    public override void Lose()
    {
        (lostLevel, lostAfter, left) = (levelId, played, float.PositiveInfinity);
        base.Lose();
    }

    /// <summary>What the card says to who lost: his share of the road.</summary>
    public override void Fail()
    {
        if (Player._instance != null) (reached, goal) = (Player._instance.share, 100);
        base.Fail();
    }

    public override void Close()
    {
        left = Clock.unscaledTime;
        QuitGame();
        base.Close();
        if (lastFixedDeltaTime > 0) Clock.fixedDeltaTime = lastFixedDeltaTime;
    }

    public void QuitGame()
    {
        if (gameObj == null) return;
        AppData.Instance.Keep();
        if (GameInfo._instance != null) GameInfo._instance.DesAllDead();
        DestroyNow(gameObj);
        Singletons.Clear();
    }
}
