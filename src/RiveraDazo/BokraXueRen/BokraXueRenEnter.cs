using RiveraDazo.Kits;
using vusk;

namespace BokraXueRen;

/// <summary>Snowman on ledges: shoot an enemy until he is a snowball, then kick it into the others.</summary>
public class BokraXueRenEnter : GameEntry<BokraXueRenEnter>
{
    const string Folder = "riveradazo/bokraxueren/prefab/levelcomponents/";

    /// <summary>From 0 to 1: of all sounds.</summary>
    public static float effectVolume = 1;

    /// <summary>Loaded after the root, in this order.</summary>
    static readonly string[] modules = [Folder + "uicamera.prefab", Folder + "bokraxuerendata.prefab"];

    /// <summary>Of the character, the enemies, the shots and what else moves: they meet by damage alone.</summary>
    static readonly string[] layers = ["L12", "L13", "L14", "L15"];

    /// <summary>For each pair of <see cref="layers"/>, whether they ignored each other before the game.</summary>
    readonly List<bool> layersState = [];

    /// <summary>Texts that the client gives; {0} is the level's number, or how many enemies are left.</summary>
    public string levelText = "Lv{0}", leftText = "剩余敌人数量:{0}";

    public int LevelId => levelId;

    protected override string template => Folder + "bokraxuerengame.prefab";
    protected override bool pauseStopsTime => true;

    static BokraXueRenGame game => BokraXueRenGame.Instance;

    protected override void Begin()
    {
        readIgnoreCollision();
        Persist(gameObj);
        LoadAssets(loaded =>
        {
            foreach (string module in modules)
            {
                if (loaded[module] == null)
                {
                    Log.Error(module + " is missing");
                    return;
                }
                Copy((GameObject)loaded[module]).transform.SetParent(gameObj.transform, keepWorldPose: false);
            }
            Play();
        }, modules);
    }

    void Play()
    {
        IgnoreCollision(true);
        if (!XueRenData.Instance.HasLevel(levelId))
        {
            RefuseLevel();
            return;
        }
        state = GAME_STATE.PLAYING;
        game.StartGame();
    }

    /// <summary>Without a loader of the client nothing happens.</summary>
    public void Load(string assetName, Action<EngineObject> callback) => loader?.Invoke(assetName, callback);

    void readIgnoreCollision()
    {
        // Opened again without closing, it would take its own settings for the client's.
        if (layersState.Count > 0) return;
        foreach ((int a, int b) in Pairs()) layersState.Add(!Physics2D.LayersTouch(a, b));
    }

    /// <param name="ignore">False gives back what was before the game.</param>
    void IgnoreCollision(bool ignore)
    {
        foreach ((int i, (int a, int b)) in Pairs().Index())
            if (i < layersState.Count) Physics2D.SetLayersTouch(a, b, !ignore && !layersState[i]);
    }

    static IEnumerable<(int, int)> Pairs() => from a in layers from b in layers select (LayerMask.NameToLayer(a), LayerMask.NameToLayer(b));

    protected override void Restart() => game.Reset();

    public void Finish()
    {
        Resume();
        End(true);
    }

    public override void Fail()
    {
        Resume();
        base.Fail();
    }

    public override void Close()
    {
        IgnoreCollision(false);
        layersState.Clear();
        base.Close();
    }
}
