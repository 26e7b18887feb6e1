using RiveraDazo.Kits;
using vusk;

namespace RirizidOriduv;

/// <summary>Joystick stealth: stab the guards from behind, stay out of their sight.</summary>
public class RirizidOriduvEnter : GameEntry<RirizidOriduvEnter>
{
    /// <summary>Who passes through whom.</summary>
    static readonly (string, string)[] apart =
    [
        ("Default", "L12"), ("Default", "L14"), ("Default", "L15"), ("Default", "L16"), ("L12", "L12"), ("L13", "L16"),
        ("L13", "L14"), ("L13", "L13"), ("L14", "L16"), ("L15", "L15"), ("L15", "L16"),
    ];

    static readonly Color night = new(0.37f, 0.42f, 0.68f);

    /// <summary>Takes what the client is to keep; the client sets it.</summary>
    public Action<string> SendDataCallBack;

    /// <summary>The newest state of that.</summary>
    public string PullToServerData = "";

    /// <summary>What the client has kept; it sets this before it opens the game.</summary>
    public string GetServerDataStr = "";
    PushDataToServerListener m_PushDataToServerListener;

    protected override string template => "riveradazo/ririzidoriduv/prefab/levelcomponents/lv" + levelId + ".prefab";

    /// <summary>The level's root.</summary>
    public Transform root => gameObj.transform;
    public Action<string, Action<EngineObject>> m_Loader => loader;

    protected override object[] Result(bool won) => won ? [true, 100] : [false, 0];

    static void LetTouch(bool touch)
    {
        foreach ((string a, string b) in apart) Physics.SetLayersTouch(LayerMask.NameToLayer(a), LayerMask.NameToLayer(b), touch);
    }

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        LetTouch(false);
        // One step a frame: the camera hangs on the player, so all would stutter otherwise.
        Clock.fixedDeltaTime = 1 / 60f;
        DataPool.CheckSerialize();
        // Without a change the same goes back, also for a number without a level.
        PullToServerData = GetServerDataStr;
        base.Open(levelId, loader, messager);
    }

    /// <summary>Each level has a template of its own.</summary>
    protected override void Missing() => RefuseLevel();

    protected override void Begin()
    {
        // At night: what is not near a lamp lies in blue shade.
        (Surroundings.ambientKind, Surroundings.ambientLight) = (AmbientKind.Color, night);
        LoadTexts("ririzidoriduv");
        DataPool.Clear();
        m_PushDataToServerListener = PushDataToServerListener.Get(gameObj);
        gameObj.GetComponent<LevelEnter>().StartLoad(levelId);
        state = GAME_STATE.PLAYING;
    }

    protected override void Restart()
    {
        ClearRes();
        base.Restart();
    }

    void ClearRes()
    {
        if (gameObj != null) DestroyNow(gameObj);
    }

    public override void Fail()
    {
        SaveData();
        if (gameObj != null)
        {
            root.Find("Canvas").gameObject.SetActive(false);
            // What to mind next time.
            root.Find("Ending/lost").gameObject.SetActive(true);
            EnemyCtrl[] guards = root.GetComponentsInChildren<EnemyCtrl>(true);
            (reached, goal) = (guards.Count(g => g.isDead), guards.Length);
        }
        base.Fail();
    }

    public void Finish()
    {
        SaveData();
        Log.Info("Finish -Success");
        root.Find("Ending/won").gameObject.SetActive(true);
        End(true);
    }

    public override void Close()
    {
        LetTouch(true);
        base.Close();
    }

    public void SaveData()
    {
        // What changed in this very frame belongs to it.
        DataPool.CheckSerialize();
        Log.Info("传输数据: " + PullToServerData);
        SendDataCallBack?.Invoke(PullToServerData);
    }

    public string GetServerData()
    {
        Log.Info("GetServerDataStr" + GetServerDataStr);
        return GetServerDataStr;
    }
}
