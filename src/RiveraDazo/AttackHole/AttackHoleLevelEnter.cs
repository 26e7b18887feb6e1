namespace AttackHole;

/// <summary>On the game's root: takes the level in, and tells its result once.</summary>
public class AttackHoleLevelEnter : Component
{
    static AttackHoleLevelEnter _ins;

    public static AttackHoleLevelEnter Ins => _ins;

    public int levelId;

    /// <summary>What the level may ask of its game.</summary>
    [NotStored] public Dictionary<string, Action> btnNames = new();

    /// <summary>Holds the level.</summary>
    public GameObject parentObj;

    /// <summary>No result was told yet.</summary>
    [NotStored] public bool gameFlag = true;

    /// <summary>Metres a second, each second: the world is twenty times as large as its lengths say, and the hole is gone in a moment.</summary>
    const float Gravity = 120;

    public override void Awake()
    {
        Physics.gravity = new Vector3(0, -Gravity, 0);
        Clock.fixedDeltaTime = 1 / 60f;
    }

    public override void Start()
    {
        if (_ins == null) _ins = this;
    }

    public void Init(int levelId, Dictionary<string, Action> btnNames, GameObject level)
    {
        (this.levelId, this.btnNames) = (levelId, btnNames);
        LoadLevel(level);
    }

    public void LoadLevel(GameObject level)
    {
        Transform copy = Copy(level, parentObj.transform).transform;
        (copy.localScale, copy.localPosition) = (Vector3.one, Vector3.zero);
    }

    public void GameSuccess()
    {
        if (!gameFlag) return;
        btnNames["Finish"]();
        gameFlag = false;
    }

    public void GameFail()
    {
        if (!gameFlag) return;
        btnNames["Fail"]();
        gameFlag = false;
        Log.Info("游戏失败***");
    }
}
