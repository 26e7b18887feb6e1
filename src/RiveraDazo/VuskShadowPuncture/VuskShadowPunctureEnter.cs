using RiveraDazo.Kits.Teleport;
using TinyStaticData;
using vusk;

namespace VuskShadowPuncture;

/// <summary>A shadow in the fog: throw, follow the blade, and strike from where nobody looks. The first two levels are lessons.</summary>
public class VuskShadowPunctureEnter : TeleportEntry<VuskShadowPunctureEnter>
{
    const string Folder = "riveradazo/vuskshadowpuncture/prefab/";

    public static string tips3 = "丢出武器击败敌人";

    /// <summary>Only then an "airBox" kills. Kept: nothing sets it.</summary>
    public static bool gamePlay;

    /// <summary>The light before the game.</summary>
    public Color Colors;
    public AmbientKind lightMode;
    public GameDataDemo originData = new();

    /// <summary>The level's template.</summary>
    GameObject level;

    protected override string template => Folder + "npc/levelbase.prefab";
    public override string attackTip => tips3;
    public override bool isTalkative => false;

    protected override void Load()
    {
        if (gameObj != null) DestroyNow(gameObj);
        gamePlay = false;
        (Colors, lightMode) = (Surroundings.ambientLight, Surroundings.ambientKind);
        LoadTexts("vuskshadowpuncture", () => (tips1, tips2, tips3) = (TinyLang.Get(36410003), TinyLang.Get(36410004), TinyLang.Get(36410005)));
        loader(Folder + "level/l" + levelId + ".prefab", asset =>
        {
            level = (GameObject)asset;
            base.Load();
        });
    }

    protected override void Begin()
    {
        if (level == null)
        {
            RefuseLevel();
            return;
        }
        gameObj.GetComponent<LevelEnter>().Init(levelId, LevelCommands(), Copy(level, gameObj.transform));
        state = GAME_STATE.PLAYING;
    }

    public override void Close()
    {
        if (gameObj != null) DestroyNow(gameObj);
        (Surroundings.ambientKind, Surroundings.ambientLight) = (lightMode, Colors);
        base.Close();
    }
}
