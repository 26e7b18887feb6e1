using vuskDaroRavuve.Scripts.Framework.UnlimitedTriggerArea;
using vuskDaroRavuve.Scripts.UI;

namespace vuskDaroRavuve.Scripts;

/// <summary>A field and the race on it. It is won when the last stalk is cut.</summary>
public partial class StepCtrl : MsgBehaviour
{
    /// <summary>A bonus field: it ends by itself, and one stalk is enough.</summary>
    public bool IsQuickJumpStep;

    /// <summary>Seconds.</summary>
    public float QuickJumpStepTime = 5;

    [NotStored] public Player player;
    [NotStored] public Enemy[] enemies = [];
    Transform cropTemplete, cropArea, obstacles, cropsParent, sunFlowers;

    /// <summary>Metres between the stalks.</summary>
    public float cropSpan = 0.25f;
    const string cropTempletePoolName = "cropTemplete";
    readonly WaitForUpdate waitForUpdate = new();
    int DefaultLayer, CropLayer, cropAreaLayer, ObstacleLayer;
    int cropAreaLayerMask => 1 << cropAreaLayer;

    /// <summary>Stalks that grew here, those around a scarecrow too.</summary>
    [NotStored] public int allCropCount;

    /// <summary>Of stalks alone, without the special crops.</summary>
    [NotStored] public int playerCropCount, enemyCropCount, allHarvestCount;

    /// <summary>Switches the colliders of the stalks near a cutter on, and all others off.</summary>
    UnlimitedTriggerArea unlimitedAreaRoot;
    [NotStored] public int sunFlowerCount;
    [NotStored] public bool isGameStart;

    /// <summary>Special crops of all kinds.</summary>
    [NotStored] public int playerHarvestSunFlowerCount;
    PlayerData playerData;
    LevelStepData levelStepData;
    EffOffUpgradeData effData;

    /// <summary>Beyond it the camera does not go.</summary>
    [NotStored] public Transform farPoint;

    /// <summary>Lends its friction and bounce to the obstacles.</summary>
    Collider playerPhyMat;

    /// <summary>Won, lost or over: a late stalk or the bonus time changes nothing more.</summary>
    bool isEnded;

    /// <summary>The time was up, or others have cut as much.</summary>
    public bool isLost { get; private set; }
    [NotStored] public bool isWon;

    /// <summary>What still stands: the stalks, and what was placed among them.</summary>
    public Transform crops => cropsParent;
    public Transform specials => sunFlowers;

    public override void Init()
    {
        base.Init();
        FindParts();
        playerData = DataManager.Instance.playerData;
        SheetData sheets = ConfigDataManager.Instance.Datas;
        levelStepData = sheets.Get<LevelStepData>(playerData.levelStep);
        effData = sheets.Get<EffOffUpgradeData>(playerData.efficientLv);
        if (Main.instance != null) FillByPlayerData(sheets);
        foreach (Transform piece in Below(cropArea)) MakeUnseen(piece, cropAreaLayer);
        cropTemplete.gameObject.SetActive(false);
        GoPoolManager.Instance.CreatePool(cropTempletePoolName, cropTemplete.gameObject, true);
        sunFlowerCount = sunFlowers.childCount;
        foreach (Transform piece in Below(obstacles))
        {
            MakeUnseen(piece, ObstacleLayer);
            if (piece.TryGetComponent(out Collider collider) && playerPhyMat != null) (collider.friction, collider.bounce) = (playerPhyMat.friction, playerPhyMat.bounce);
        }
        StartTask(CreateCrops(unlimitedAreaRoot.CheckObjsInMyBox));
        CsMessageManager.sendMessage(GameEvent.STEP_GAME_INIT, this);
        unlimitedAreaRoot.gameObject.SetActive(true);
        unlimitedAreaRoot.externalAction = SwitchColliders;
        unlimitedAreaRoot.layerMask = 1 << CropLayer;
        AddMsg(GameEvent.GAME_PAUSE, _ => PlayerView.Instance.Hide());
    }

    void FindParts()
    {
        (DefaultLayer, CropLayer, cropAreaLayer, ObstacleLayer) = (Layers.Number("Default"), Layers.Number("L13"), Layers.Number("L12"), Layers.Number("L15"));
        (cropTemplete, cropArea, sunFlowers) = (transform.Find("CropTemplete"), transform.Find("CropArea"), transform.Find("SunFlowers"));
        (cropsParent, obstacles, farPoint) = (transform.Find("Crops"), transform.Find("Obstacles"), transform.Find("FarPoint"));
        player = transform.Find("Player").GetComponent<Player>();
        enemies = GetComponentsInChildren<Enemy>(true);
        playerPhyMat = player.GetComponentInChildren<Collider>();
        unlimitedAreaRoot = GetComponentInChildren<UnlimitedTriggerArea>(true);
    }

    /// <summary>The player's harvester, and what grows in his barn's country. He mows alone.</summary>
    void FillByPlayerData(SheetData sheets)
    {
        // Kept: always this row, whatever the barn's level.
        var barn = sheets.Get<CropBarnData>(6);
        ResMgr.Instance.LoadAsync<Material>(SheetSettings.Folder + "materials/crops/crop" + barn.CropId + ".mat", material =>
        {
            if (material != null) cropTemplete.GetComponentInChildren<MeshRenderer>(true).sharedMaterial = material;
        });
        // Kept: the picture that comes is not used.
        ResMgr.Instance.LoadAsync<Texture>(SheetSettings.Folder + "textures/lands/land" + barn.ScenesId + ".png", null);
        Transform skin = player.transform.Find("publicPark/skin");
        SceneUtil.DestroyAllChildren(skin);
        var car = sheets.Get<PlayerCarData>(playerData.selectedCarId);
        ResMgr.Instance.LoadAsync<GameObject>(SheetSettings.Folder + "prefabs/harvesterskins/harvester" + car.Skin + ".prefab", template =>
        {
            if (template != null && skin != null) Copy(template, skin).transform.localPosition = Vector3.zero;
        });
        player.SetData(car.Speed / 20f, car.Fever, car.FeverSpeed);
        foreach (Enemy enemy in enemies) DestroyNow(enemy.gameObject);
        enemies = [];
    }

    static IEnumerable<Transform> Below(Transform node) => node.GetComponentsInChildren<Transform>(true).Where(child => child != node);

    static void MakeUnseen(Transform piece, int layer)
    {
        piece.gameObject.layer = layer;
        if (piece.TryGetComponent(out MeshRenderer renderer)) DestroyNow(renderer);
    }

    static void SwitchColliders(List<Collider> colliders, bool isInside)
    {
        for (int i = colliders.Count - 1; i >= 0; i--)
        {
            if (colliders[i] == null) colliders.RemoveAt(i);
            else colliders[i].enabled = isInside;
        }
    }

    public void StartGame()
    {
        AnalyticsEventType.Send(AnalyticsEventType.event_start_level, playerData.levelStep);
        VelocityDirectionView.instance.RelateOne(player);
        PlayerView.Instance.Show();
        if (IsQuickJumpStep) CsMessageManager.sendMessage(GameEvent.SHOW_TIP2, "BONUS!");
        CoroutineHelper.Instance.Delay(1, BeginRace);
    }

    void BeginRace()
    {
        player.Init();
        CsMessageManager.sendMessage(GameEvent.STEP_GAME_START, this);
        if (IsQuickJumpStep) CoroutineHelper.Instance.Delay(QuickJumpStepTime, GameEnd);
        unlimitedAreaRoot.targets = [player.myScissorShelf.boxCollider];
        foreach (Enemy enemy in enemies)
        {
            enemy.Init();
            VelocityDirectionView.instance.RelateOne(enemy);
            var seen = enemy.aiEye.gameObject.AddComponent<MyBound>();
            seen.ResetData(enemy.aiEye.GetComponent<Collider>());
            unlimitedAreaRoot.targets.Add(seen);
        }
        SetCanMove(true);
        unlimitedAreaRoot.StartCheck();
        foreach (Enemy enemy in enemies) enemy.GameStart(this);
        isGameStart = true;
        CsMessageManager.sendMessage(GameEvent.SHOW_TIP2, "GO!");
    }

    void SetCanMove(bool isCanMove)
    {
        player.isCanMove = isCanMove;
        foreach (Enemy enemy in enemies) enemy.isCanMove = isCanMove;
    }

    public override void FixedUpdate()
    {
        if (!isGameStart) return;
        unlimitedAreaRoot.MyFixedUpdate();
        player.MyFixedUpdate();
        foreach (Enemy enemy in enemies) enemy.MyFixedUpdate();
    }

    /// <summary>All is cut, or the bonus time is over.</summary>
    public void GameEnd() => End(LevelManager.Instance.NextStartStep);

    /// <summary>The level is lost.</summary>
    public void GameFail()
    {
        isLost = true;
        End(null);
    }

    void End(Action decide)
    {
        if (isEnded) return;
        isEnded = true;
        RolesDecouplingUI();
        PlayerView.Instance.Hide();
        decide?.Invoke();
        SetCanMove(false);
        CsMessageManager.sendMessage(GameEvent.STEP_GAME_END);
    }

    public void Dispose() => Destroy(gameObject);

    public void RolesDecouplingUI()
    {
        foreach (Enemy enemy in enemies) VelocityDirectionView.instance.Decoupling(enemy);
        VelocityDirectionView.instance.Decoupling(player);
    }

    /// <summary>Nobody has cut it yet.</summary>
    public bool IsStanding(Transform crop) => crop.parent == cropsParent || crop.parent == sunFlowers;

    public Enemy GetOneEnemy() => enemies.FirstOrDefault();

    /// <summary>Something for a computer player to go to: now and then a special crop.</summary>
    public Transform GetOneCrop()
    {
        float r = Chance.value;
        Transform special = PoolTool.GetRandomChild(sunFlowers);
        return r < 0.2f && special != null ? special : PoolTool.GetRandomChild(cropsParent);
    }
}
