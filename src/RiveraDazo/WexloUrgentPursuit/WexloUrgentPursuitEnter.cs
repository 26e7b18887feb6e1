using RiveraDazo.Kits.Pursuit;
using vusk;

namespace WexloUrgentPursuit;

/// <summary>The police chase: drag the police through the streets until the thief has no way out.</summary>
/// <remarks>What all chases have, such as points, turns and the singletons of a scene, stands once in the kit: no script asks for it here.</remarks>
public class WexloUrgentPursuitEnter : PursuitEntry<WexloUrgentPursuitEnter>, IFTinyNet
{
    const string Folder = "riveradazo/wexlourgentpursuit/prefab/";

    /// <summary>Levels in one template.</summary>
    const int PartSize = 10;

    public static float bgmVolume = 1, effectVolume = 1;

    public WexloUrgentPursuitEnter() => gameType = "308";

    /// <summary>The template with the level's board.</summary>
    GameObject part;
    string level = "关卡 ", str = "帮助警察围住小偷！";

    // Empty texts change nothing.
    public string strLevel { get => level; set => level = string.IsNullOrEmpty(value) ? level : value; }
    public string strstr { get => str; set => str = string.IsNullOrEmpty(value) ? str : value; }

    protected override string template => Folder + "wexlourgentpursuitroot.prefab";

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        if (gameObj != null) DestroyNow(gameObj);
        base.Open(levelId, loader, messager);
    }

    protected override void Loaded(EngineObject root)
    {
        if (root == null) base.Loaded(null);
        // The root looks for its board, so both are built together.
        else loader(Folder + "levelcomponents/part" + (levelId - 1) / PartSize + ".prefab", part =>
        {
            this.part = (GameObject)part;
            base.Loaded(root);
        });
    }

    protected override void Begin()
    {
        int child = (levelId - 1) % PartSize;
        if (levelId < 1 || part == null || child >= part.transform.childCount)
        {
            DestroyNow(gameObj);
            RefuseLevel();
            return;
        }
        Copy(part, gameObj.transform).transform.GetChild(child).gameObject.SetActive(true);
        btnLable = new(Commands()) { ["Success"] = Success };
        gameObj.GetComponent<LevelEnter>().Init(levelId, btnLable);
        state = GAME_STATE.PLAYING;
        Persist(gameObj);
    }

    public override void Reset()
    {
        base.Reset();
        // Also while the game is still loading; not when it was refused.
        if (state == GAME_STATE.LOADING) state = GAME_STATE.PLAYING;
    }
}
