/*
 * Loads a level's list and templates, builds the level and runs it from start to end. StartLoad
 * asks for the list, whose callback asks for each template; Update waits until all have answered,
 * then calls IntLevel. The lift brings the player up, AniStart_Over opens the upgrade choice, and
 * chooseOver lets the battle begin. OnGameEndAni leads him out in timed steps to GameOver. Things
 * are found by name under this transform, so they must keep the names from the list.
 */
namespace RirizidOriduv;

/// <summary>Builds a level from its list of things, and leads from the lift to the way out.</summary>
public class LevelEnter : Component
{
    /// <summary>R begins anew.</summary>
    public bool isDebug;

    /// <summary>Until the first touch the player can buy upgrades, and nobody moves.</summary>
    [NotStored] public bool isChooseing = true;
    [NotStored] public bool isLoading;

    /// <summary>Templates by the names that the list uses.</summary>
    Dictionary<string, GameObject> assetMap;
    string baseAssetPath = "riveradazo/ririzidoriduv/art/common/";
    LvList mLvList;

    /// <summary>The names, each once.</summary>
    Dictionary<string, string> loadMap;

    Transform canvas => transform.Find("Canvas");
    GameObject stick => canvas.Find("VirualInputMoveDirection").gameObject;
    /// <summary>
    /// Looked up at each use, since Character exists only after IntLevel has copied it.
    /// </summary>
    PlayerCtrl player => transform.Find("Character").GetComponent<PlayerCtrl>();
    Transform exit => transform.Find("End_01");

    public override void Awake()
    {
        EventManager bus = EventManager.Instance;
        bus.AddListener(EventDefine.EenemyWarn_Over, WarnStop);
        bus.AddListener(EventDefine.EenemyWarn_Start, WarnStrat);
        bus.AddListener(EventDefine.AniStart_Over, onStartMove);
        PushDataToServerListener.Get(gameObject);
        // Reaches only the lights that exist now; those of things copied in later are left as they
        // are.
        foreach (Light light in GetComponentsInChildren<Light>()) light.shadows = ShadowKind.None;
    }

    public override void OnDestroy()
    {
        EventManager bus = EventManager.Instance;
        bus.RemoveListener(EventDefine.EenemyWarn_Over, WarnStop);
        bus.RemoveListener(EventDefine.EenemyWarn_Start, WarnStrat);
        bus.RemoveListener(EventDefine.AniStart_Over, onStartMove);
    }

    public void StartLoad(int levelId)
    {
        isLoading = false;
        LoadAssest(levelId);
    }

    public void LoadAssest(int lv)
    {
        isLoading = true;
        // Must be empty before loading begins, as the callbacks fill it.
        assetMap = new();
        Load("riveradazo/ririzidoriduv/prefab/levelcomponents/lv" + lv + "json.json", list =>
        {
            mLvList = RecordJson.Read<LvList>(((TextAsset)list).text);
            // For A, A, B two templates are loaded, though IntLevel still makes three copies.
            loadMap = mLvList.mLvInfo.Select(i => i.mName).Distinct().ToDictionary(n => n);
            // An answer that is no GameObject is entered as null, so the counts in Update still
            // match, and IntLevel skips it.
            foreach (string name in loadMap.Keys) Load(baseAssetPath + name.ToLowerInvariant() + ".prefab", found => assetMap[name] = found as GameObject);
        });
    }

    public void Load(string path, Action<EngineObject> callback) => RirizidOriduvEnter.Instance.m_Loader(path, callback);

    public override void Update()
    {
        if (isDebug && GetComponent<TestReset>() == null) gameObject.AddComponent<TestReset>();
        if (!isLoading) DataPool.CheckSerialize();
        else if (loadMap is not null && loadMap.Count == assetMap.Count)
        {
            Log.Info("加载结束");
            IntLevel();
            isLoading = false;
        }
    }

    public void IntLevel()
    {
        foreach (lvInfo info in mLvList.mLvInfo)
        {
            if (!assetMap.GetValueOrDefault(info.mName).Exists(out GameObject found)) continue;
            GameObject thing = Copy(found, transform);
            thing.transform.localPosition = info.mPosition;
            thing.transform.localEulerAngles = info.mRotation;
            // Copies get (Clone) added to their names, and Find wants the exact one, such as
            // End_01.
            formatName(thing);
        }
        CallLater(nameof(OnGameStartAni), 0.5f);
    }

    public void formatName(GameObject thing) => thing.name = thing.name.Replace("(Clone)", "");

    public void OnGameStartAni()
    {
        PlayerCtrl player = this.player;
        // He starts 8 below and comes up as the lift's passenger.
        player.transform.Translate(new Vector3(0, -8, 0));
        Transform lift = transform.Find("Elevator_start");
        lift.GetComponent<LvStart>().passenger = player.transform;
        lift.GetComponent<Animator>().Play("lvStart");
    }

    /// <summary>The lift has come up.</summary>
    public void onStartMove()
    {
        transform.Find("Elevator_start").GetComponent<Animator>().enabled = false;
        stick.SetActive(true);
        isChooseing = true;
        canvas.Find("Upgrade").gameObject.SetActive(true);
    }

    /// <summary>The first touch: off they go.</summary>
    public void chooseOver()
    {
        isChooseing = false;
        canvas.Find("Upgrade").gameObject.SetActive(false);
        RoleUpgradeStatic table = transform.Find("TableData").GetComponent<TableData>().roleUpgrade;
        var data = DataPool.Get<BattleData>();
        // A level of 0 reads row 1, and 12 reads row 10 in a table of ten. The table needs at
        // least one row, as Math.Clamp throws if the upper bound is below the lower.
        player.initPlayerData(Row(data.HpLV).Hp, Row(data.SpeedLV).Speed);
        // The table may have been longer when that was kept.
        RoleUpgradeStaticItem Row(int level) => table.GetByKey(Math.Clamp(level, 1, table.Count));
    }

    public void OnGameEndAni()
    {
        RirizidOriduvEnter.Instance.Celebrate();
        stick.SetActive(false);
        player.MoveToTarget(exit.GetComponent<LvEnd>().step1.transform.position);
        exit.GetComponent<Animator>().Play("openDoor");
        // The door gets a second to open before he walks on to step2.
        CallLater(nameof(OnGameEndAni_step2), 1);
    }

    public void OnGameEndAni_step2()
    {
        player.MoveToTarget(exit.GetComponent<LvEnd>().step2.transform.position);
        exit.GetComponent<Animator>().Play("lvEnd");
        CallLater(nameof(GameOver), 3);
    }

    /// <summary>
    /// Finish is handed to the fade as its callback, not called here.
    /// </summary>
    public void GameOver() => GetComponentInChildren<SceneFadeInOut>().StartFadeScene(RirizidOriduvEnter.Instance.Finish, false);

    /// <summary>Begins the battle anew, without loading.</summary>
    public void ReSet() => EventManager.Instance.Broadcast(EventDefine.Battle_Reset);

    public void WarnStrat() => AudioManager.Instance.audioPlay().AS_Warn.Play();
    /// <summary>
    /// The first guard to end his alert silences the sound for everyone.
    /// </summary>
    public void WarnStop() => AudioManager.Instance.audioPlay().AS_Warn.Stop();
}
