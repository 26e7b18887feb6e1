using vusk;

namespace RiveraDazo.Kits.Teleport;

/// <summary>What both games with a thrown weapon do alike: they borrow gravity, the pace of time and layers, and end by their manager.</summary>
public abstract class TeleportEntry<T> : GameEntry<T>, IFTinyNet, ITeleportGame where T : class, new()
{
    public static float bgmVolume = 1, soundVolume = 1;

    /// <summary>Words of the guide: how to throw, and how to follow the weapon.</summary>
    public static string tips1 = "滑动屏幕丢出武器", tips2 = "点击屏幕小人瞬移到武器";

    /// <summary>What is new in some levels, in the player's language: "4 A shield stops the blade | 7 Mind the saw".</summary>
    public string news = "";

    /// <summary>As they were before the game.</summary>
    public Vector3 orgGravity;
    public float orgTimeScale, orgFixedTimeSacle;
    bool isIn;

    float ITeleportGame.musicVolume => bgmVolume;
    float ITeleportGame.effectVolume => soundVolume;
    string ITeleportGame.throwTip => tips1;
    string ITeleportGame.jumpTip => tips2;
    public virtual string attackTip => "";
    public virtual bool isTalkative => true;

    string ITeleportGame.NewsOf(int level) =>
        news.Split('|', StringSplitOptions.TrimEntries).FirstOrDefault(line => line.StartsWith(level + " ", StringComparison.Ordinal))?[(level + " ").Length..] ?? "";

    protected override void Load()
    {
        GameManager.game = this;
        PhyAndTimeChange(true);
        base.Load();
    }

    public void PhyAndTimeChange(bool isEnter)
    {
        if (isEnter && isIn) PhyAndTimeChange(false);
        if (isEnter == isIn) return;
        isIn = isEnter;
        Layer.Part(isEnter);
        if (isEnter)
        {
            (orgGravity, orgTimeScale, orgFixedTimeSacle) = (Physics.gravity, Clock.timeScale, Clock.fixedDeltaTime);
            Physics.gravity = PhyLayerCtrl.gravity;
            // One for each frame, so that the same throw flies the same way each time.
            Clock.fixedDeltaTime = 1 / 60f;
        }
        else (Physics.gravity, Clock.fixedDeltaTime, Clock.timeScale) = (orgGravity, orgFixedTimeSacle, orgTimeScale);
    }

    /// <summary>What the level may ask of its game. There is no "Resume".</summary>
    protected Dictionary<string, Action> LevelCommands()
    {
        Dictionary<string, Action> all = Commands();
        all["Success"] = Success;
        return all;
    }

    protected override void Restart()
    {
        if (gameObj != null) DestroyNow(gameObj);
        PhyAndTimeChange(false);
        base.Restart();
    }

    /// <summary>Told at once, also while the level still shows how it ended.</summary>
    public override void Fail()
    {
        if (state != GAME_STATE.FINISH && GameManager.Instance != null)
        {
            EventCenter.Broadcast(MyEventType.GameOver);
            GameManager.Instance.outBtnClick = true;
            GameManager.Instance.BackToNormalScale();
            Count();
        }
        base.Fail();
    }

    public void Success()
    {
        if (state == GAME_STATE.FINISH) return;
        GameManager.Tell("Success");
        EventCenter.Broadcast(MyEventType.GameOver);
        Count();
        End(true);
    }

    void Count() => (reached, goal) = GameManager.Instance.progress;

    public override void Close()
    {
        base.Close();
        PhyAndTimeChange(false);
    }
}
