using RiveraDazo.Kits;
using TinyStaticData;
using vusk;

namespace KnifeKing;

/// <summary>A knife that somersaults: each tap throws it onwards, and it cuts its way to the cake at the end.</summary>
public class KnifeKingEnter : GameEntry<KnifeKingEnter>, IFTinyNet
{
    const string Folder = "riveradazo/knifeking/prefab/";

    /// <summary>A game is open: the knife may cut.</summary>
    public static bool threadFlag = true;

    /// <summary>What the level may ask of the game, by name; empty until the first level has loaded.</summary>
    public Dictionary<string, Action> btnLables = new();

    /// <summary>Beside the number of cuts in a row. The client gives it.</summary>
    public string comboText = "";

    /// <summary>For a run that had its points, but ended too soon.</summary>
    public string cakeText = "";

    protected override string template => Folder + "knifekingroot.prefab";

    protected override void Load()
    {
        threadFlag = true;
        GameData.currentFruitSound = 1;
        if (levelId < 1 || levelId > GameData.levelArray.Length) RefuseLevel();
        else base.Load();
    }

    protected override void Begin() => loader(Folder + "levelcomponents/level" + levelId + ".prefab", level =>
    {
        if (level == null)
        {
            RefuseLevel();
            return;
        }
        btnLables = Commands();
        btnLables["Finish"] = Finish;
        gameObj.GetComponent<KnifeKingLevelEnter>().Init(levelId, btnLables, loader, (GameObject)level, this);
        state = GAME_STATE.PLAYING;
        Persist(gameObj);
        LoadTexts("knifeking", () => Log.Warning("28500001******" + TinyLang.Get(28500001)));
    });

    public void Finish() => End(true);

    public override void Close()
    {
        threadFlag = false;
        base.Close();
    }
}
