using RiveraDazo.Kits;
using TinyStaticData;
using vusk;

namespace AttackHole;

/// <summary>Steer a hole that swallows weapons and grows, until the time is up; then throw all of them at a giant.</summary>
public class AttackHoleEnter : GameEntry<AttackHoleEnter>, IFTinyNet
{
    const string Folder = "riveradazo/attackhole/prefab/levelcomponents/";

    /// <summary>Tells in the log that the game's texts have come.</summary>
    const int Title = 26400001;

    /// <summary>Of the music, and of all other sounds.</summary>
    public static float fbgmVolume = 1, feffectVolume = 1;

    /// <summary>Texts of the screens, in the player's language.</summary>
    public string why = "", timeUp = "", perfect = "", levelUp = "", sizeUp = "", fightUp = "", fightDown = "", hold = "", enough = "", tooLarge = "";

    public AttackHoleGameData originData;

    public AttackHoleEnter() => levelId = -1;

    protected override string template => Folder + "game.prefab";

    protected override void Loaded(EngineObject asset)
    {
        GameManager game = GameManager.Getinstance;
        (game.levelNum, game.OnMove, game.isFirstLevelUp, game.levelUpNum, game.noBullet) = (levelId, false, true, 0, true);
        base.Loaded(asset);
    }

    protected override void Begin()
    {
        Log.Info("当前关卡ID：" + levelId);
        var level = gameObj.GetComponent<AttackHoleLevelEnter>();
        Dictionary<string, Action> actions = Commands();
        actions["Finish"] = Finish;
        loader(Folder + "level" + levelId + ".prefab", asset =>
        {
            if (asset == null)
            {
                RefuseLevel();
                return;
            }
            Log.Info("加载关卡完成：");
            level.Init(levelId, actions, (GameObject)asset);
            state = GAME_STATE.PLAYING;
            Persist(gameObj);
        });
        LoadTexts("attackhole", () => Log.Warning(TinyLang.Get(Title)));
    }

    protected override void Restart()
    {
        Tweens.StopAll();
        base.Restart();
    }

    /// <summary>The giant has no life left; the rest is his fall.</summary>
    /// <param name="stars">Three for one who was beaten far away, two for one on his way, one for the last throw.</param>
    public void Beat(int stars)
    {
        (this.stars, allStars) = (stars, 3);
        Celebrate();
    }

    /// <summary>How much of the giant's life was taken, for the card of a loss.</summary>
    public void Show(float share) => (reached, goal) = ((int)(share * 100), 100);

    /// <summary>The giant is dead.</summary>
    public void Finish()
    {
        Rocker.bfinish = true;
        Log.Info("Finish");
        End(true);
    }

    public override void Fail()
    {
        Rocker.bfinish = true;
        base.Fail();
    }

    public override void Suspend()
    {
        base.Suspend();
        TellSuspended(true, 51);
    }

    public override void Close()
    {
        Rocker.bfinish = true;
        base.Close();
    }
}
