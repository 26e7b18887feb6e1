using RiveraDazo.Kits;
using vusk;

namespace WanMeiSheJi;

/// <summary>Archery with bounces: a drag turns all archers at once, a tap lets all of them shoot.</summary>
public class WanMeiSheJiEnter : GameEntry<WanMeiSheJiEnter>, IFTinyNet
{
    const string Folder = "riveradazo/wanmeisheji/prefab/levelcomponents/";

    /// <summary>From 0 to 1: of the music and of all other sounds.</summary>
    public static float bgmVolume = 1, effectVolume = 1;

    /// <summary>What the level's own controls may ask of the game, by name; empty until the first level has loaded.</summary>
    public Dictionary<string, Action> btnLables = new();

    public GameDataDemo originData = new();

    /// <summary>Texts that the client gives: of the first levels, of the first guard, and of a crossbow that wakes.</summary>
    public string tip = "", guardTip = "", trapTip = "";

    protected override string template => Folder + "minigame.prefab";

    static GameManager judge => GameManager.Getinstance;

    protected override void Load()
    {
        if (levelId < 1 || levelId > LevelData.dataList.Count)
        {
            RefuseLevel();
            return;
        }
        Log.Info(levelId + ":----------------");
        judge.Prepare(levelId);
        base.Load();
    }

    protected override void Begin() => loader(Folder + "xcj" + levelId + ".prefab", level =>
    {
        if (level == null)
        {
            RefuseLevel();
            return;
        }
        btnLables = Commands();
        btnLables["Finish"] = Finish;
        gameObj.GetComponent<WanMeiSheJiLevelEnter>().Init(levelId, btnLables, (GameObject)level);
        state = GAME_STATE.PLAYING;
    });

    public void Finish()
    {
        Log.Info("Finish");
        End(true);
    }

    /// <summary>What is put aside counts as lost.</summary>
    public override void Suspend()
    {
        Fail();
        base.Suspend();
    }
}
