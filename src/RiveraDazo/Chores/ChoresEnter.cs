using RiveraDazo.Kits;
using vusk;

namespace Chores;

/// <summary>Rub the dirt off a thing until it gleams.</summary>
public class ChoresEnter : GameEntry<ChoresEnter>, IFTinyNet
{
    /// <summary>Two layers that do, or do not, touch while the game is open.</summary>
    public class CollisionItem
    {
        public readonly int a, b;

        /// <summary>Whether they passed through each other before.</summary>
        public readonly bool oldVal;

        public CollisionItem(int a, int b, bool newVal)
        {
            (this.a, this.b) = (a, b);
            oldVal = !Physics.LayersTouch(a, b);
            Physics.SetLayersTouch(a, b, !newVal);
        }

        public void Reset() => Physics.SetLayersTouch(a, b, !oldVal);
    }

    public static float bgmVolume = 1, effectVolume = 1;

    public DateTime time;
    readonly List<CollisionItem> ignoredLayers = new();

    public int Level => levelId;

    protected override string template => "riveradazo/chores/prefab/elements/game.prefab";

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        AskStorage();
        ChangeDefault();
        ResMgr.Instance.SetLoadFun(loader);
        this.loader = loader;
        LoadTexts("chores");
        base.Open(levelId, loader, messager);
    }

    /// <summary>Nothing of what is stored is used, so a storage that fails keeps nobody from playing.</summary>
    void AskStorage()
    {
        try
        {
            NetGetter?.Invoke(gameType, _ => { });
        }
        catch (Exception error)
        {
            Log.Error("获取失败，msg=" + error);
        }
    }

    void ChangeDefault()
    {
        RestoreLayers();
        // Only the tool's drops and rays ask for the dirt; nothing shall bump into it.
        ignoredLayers.Add(new CollisionItem(LayerDefine.LAYER_CLEANTOOL, LayerDefine.LAYER_DIRTY, true));
        Physics.contactOffset = 0.001f;
        Quality.antiAliasing = 8;
        Quality.shadows = Quality.softShadows = true;
        Quality.shadowDistance = 24;
        Quality.shadowResolution = 4096;
    }

    void RestoreLayers()
    {
        foreach (CollisionItem item in ignoredLayers) item.Reset();
        ignoredLayers.Clear();
    }

    protected override void Begin() => GameManager.Instance.OnInit();
    public void AllResourceLoadComplete() => state = GAME_STATE.PLAYING;

    /// <summary>There is no such level.</summary>
    public void Refuse() => RefuseLevel();

    public override void Reset()
    {
        // Kept: from the last stroke until the client has heard of it, the win stands.
        if (GameManager.Instance.canReset) base.Reset();
        else if (state == GAME_STATE.PAUSE) Resume();
    }

    protected override void Restart() => GameManager.Instance.OnReset();

    public override void Pause()
    {
        if (state == GAME_STATE.FINISH) return;
        base.Pause();
        GameManager.Instance.OnPause();
    }

    public override void Resume()
    {
        if (state == GAME_STATE.FINISH) return;
        GameManager.Instance.OnResume();
        base.Resume();
    }

    public override void Fail()
    {
        if (GameManager.Instance != null) GameManager.Instance.Fail(false);
        base.Fail();
    }

    public void Success()
    {
        End(true);
        // The client may have closed the game in answer.
        if (GameManager.Instance != null) GameManager.Instance.Success(false);
    }

    public override void Close()
    {
        RestoreLayers();
        base.Close();
    }
}
