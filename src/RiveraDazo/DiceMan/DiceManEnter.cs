using RiveraDazo.Kits;
using TinyStaticData;
using vusk;

namespace DiceMan;

/// <summary>Throw a die: as many men as it shows run to the board and push it over the rival's line.</summary>
public class DiceManEnter : GameEntry<DiceManEnter>, IFTinyNet
{
    const string Folder = "riveradazo/diceman/prefab/m_ab/";
    const int Levels = 48, LevelsOfList = 4, Parts = 3, FirstTaunt = 32910001;

    /// <summary>Kept: a test sets it, nothing reads it.</summary>
    public static float bgmVolume;

    /// <summary>What men call while they push, until the table has arrived in the player's language.</summary>
    public static readonly string[] DiceManCharacterTauntText = ["用力就行了", "大王叫我来巡山", "我要打10个", "全军出击", "不要怕,使劲", "用力我的老伙计", "你行不行啊"];

    DiceManData originData = new();

    /// <summary>The arena, the two throwing stations, and the men.</summary>
    GameObject environment, playerAndAI, character;

    /// <summary>Templates that have not come yet.</summary>
    int diceManABResourceCount;

    /// <summary>The run is told or thrown away: what the arena still wants to report no longer counts.</summary>
    public bool isEnd;

    /// <summary>Sixteen levels on water, sixteen on stone, sixteen on lava.</summary>
    public int theme => (levelId - 1) / 16;

    public DiceManData data => originData;

    public int DiceManABResourceCount
    {
        get => diceManABResourceCount;
        set
        {
            diceManABResourceCount = value;
            if (value == 0) loader(Folder + "levellist/levellist" + ((levelId - 1) / LevelsOfList + 1) + ".prefab", Build);
        }
    }

    protected override string template => Folder + "environmentobj/" + (theme switch { 0 => "water", 1 => "gray", _ => "red" }) + "typeobj.prefab";

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        Physics.gravity = new Vector3(0, -29.43f, 0);
        diceManABResourceCount = Parts;
        base.Open(levelId, loader, messager);
        if (levelId is < 1 or > Levels)
        {
            RefuseLevel();
            return;
        }
        LoadTexts("diceman", () =>
        {
            for (int i = 0; i < DiceManCharacterTauntText.Length; i++) DiceManCharacterTauntText[i] = TinyLang.Get(FirstTaunt + i);
        });
        loader(Folder + "playerandai/ab_playerandai.prefab", asset => Arrive(asset, out playerAndAI));
        loader(Folder + "charcter/ab_character.prefab", asset => Arrive(asset, out character));
    }

    protected override void Loaded(EngineObject asset) => Arrive(asset, out environment);

    void Arrive(EngineObject asset, out GameObject part)
    {
        part = (GameObject)asset;
        DiceManABResourceCount--;
    }

    void Build(EngineObject asset)
    {
        if (gameObj != null) DestroyNow(gameObj);
        GameObject list = Copy((GameObject)asset);
        gameObj = Copy(list.GetComponent<LevelList>().levelList[(levelId - 1) % LevelsOfList]);
        DestroyNow(list);
        Begin();
    }

    protected override void Begin()
    {
        Transform level = gameObj.transform;
        GameObject arena = environment == null ? null : Copy(environment, level);
        if (playerAndAI != null) Copy(playerAndAI, level);
        if (character != null) Copy(character, level);
        state = GAME_STATE.PLAYING;
        isEnd = false;
        Persist(gameObj);
        diceManABResourceCount = Parts;
        Surroundings.ambientKind = AmbientKind.Sky;
        if (arena != null) Surroundings.sun = arena.GetComponentInChildren<Light>(true);
    }

    public override void Reset()
    {
        isEnd = true;
        DiceManManager.StopTweens();
        Log.Info("Reset---------------");
        Open(levelId, loader, messager);
    }

    public void Success()
    {
        Freeze(DiceManGameState.Win);
        if (state == GAME_STATE.PLAYING) Log.Info("Success");
        End(true);
    }

    public override void Fail()
    {
        Freeze(DiceManGameState.Pause);
        base.Fail();
    }

    void Freeze(DiceManGameState shown)
    {
        isEnd = true;
        if (!DiceManManager.IsInitialized) return;
        DiceManManager.Instance.diceManGameState = shown;
        DiceManManager.Instance.CallDiceManGameOver(shown);
    }
}
