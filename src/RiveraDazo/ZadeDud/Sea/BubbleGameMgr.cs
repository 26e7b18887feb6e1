using System.Collections;
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>The referee of the sea: sets the fish out, wakes them as the player comes, and leads him and the boss into their duel.</summary>
public class BubbleGameMgr : DuelGameMgr
{
    const int FirstStage = 1001, WarmBubbles = 200;

    /// <summary>How far a duellist may be from the meeting point, and the shares of the way that boss and player swim in a second.</summary>
    const float Met = 5, BossHaste = 0.5f, PlayerHaste = 0.2f;

    [NotStored] public List<BubbleConfig> FishConfigList;
    [NotStored] public List<BaseFish> enemyFishList = new();

    /// <summary>The boss is made from enemyGo, too.</summary>
    public BaseFish playerGo, enemyGo;
    [NotStored] public BaseFish boss, player;

    /// <summary>To the side, between player and boss, when their duel begins.</summary>
    public float CheckDistance = 15;
    public GameObject backgroundGo;
    GameObject background;

    /// <summary>Its pool is filled at the start, unless it has one.</summary>
    public GameObject bubbleGo;
    [NotStored] public BubbleGameSetting BubbleGameSetting;
    [NotStored] public BubbleJoyStick JoyStick;
    [NotStored] public bool isInTut;
    public GameObject TutGo;
    [NotStored] public GameObject currentTut;

    public override void Init()
    {
        base.Init();
        // Fish and camera move in the steps of the physics: with fewer of them than pictures the sea would jerk. The nearest number to a sixtieth
        // is a hair more than one, and some picture would get no step; the one before it is a hair less.
        Clock.fixedDeltaTime = MathF.BitDecrement(1 / 60f);
        var config = (BubbleConfigMgr)Managers.config;
        FishConfigList = config.FishConfigs is null ? null : [.. config.FishConfigs];
        fightMg = Managers.levels.currentMg;
        if (bubbleGo != null) VorqGame.WarmPool(bubbleGo.name, bubbleGo, WarmBubbles);
        if (background == null) background = Copy(backgroundGo, transform);
        background.transform.SetPose(new Vector3(20, -16, 0), Rotation.identity);
        JoyStick = uiMgr.GetComponentInChildren<BubbleJoyStick>(true);

        var level = (BubbleLevel)Managers.levels.curLevel;
        enemyFishList = new();
        foreach (BubblePlaceHolder place in level.enemyPlaceList) SetOut(place, level.enemyGroup);
        player = Copy(playerGo, level.transform);
        player.transform.SetPose(level.PlayerStartPos.position, Rotation.identity);
        player.Init(FirstStage, FishType.Player, 0);
        foreach (BubbleGenBubble field in level.genBubbleList)
        {
            BubbleGenBubble copy = Copy(field, level.enemyGroup);
            copy.transform.position = field.transform.position;
            copy.SetTarget(player.transform);
        }

        BubbleGameSetting = config.BubbleGameSetting;
        CameraMgr cameras = Managers.cameras;
        cameras.follower.Init(BubbleGameSetting.cameraClampLength, BubbleGameSetting.followOffset, BubbleGameSetting.zoomBasicDuration, BubbleGameSetting.zoomLerpFactor, new Vector2(0, 20));
        cameras.SetPlayerFollow(player.gameObject);
        // The run before may have left it as far away as a large fish needs.
        cameras.ZoomWith2D(GetCurrenLevelZoomSize(player.level), 0, null);
        OpenCheck();
        JoyStick.Init();
        if (Managers.levels.currentLevelIndex == 1)
        {
            StartTut();
            JoyStick.isTut = true;
        }
        uiMgr.ShowLevel();
        uiMgr.ShowProgress(boss.GetCurrentFight());
        UpdateProgress(0);
    }

    /// <summary>A mark that is turned lets its fish drift: up to 90 degrees upward, from 270 on downward.</summary>
    void SetOut(BubblePlaceHolder place, Transform group)
    {
        float angle = place.transform.eulerAngles.z;
        float drift = place.Type != FishType.Enemy || angle == 0 ? 0 : (angle <= 90 ? angle : angle - 360) / 90;
        BaseFish fish = Copy(enemyGo, group);
        fish.transform.SetPose(place.transform.position, Rotation.Euler(0, 180, angle));
        fish.Init(place.id, place.Type, drift);
        if (place.Type == FishType.Boss) boss = fish;
        enemyFishList.Add(fish);
        place.gameObject.SetActive(false);
    }

    public BubbleConfig GetFishDataByID(int id)
    {
        if (FishConfigList is not null) return FishConfigList.Find(row => row.ID == id);
        Log.Error("data list not exist!");
        return default;
    }

    /// <summary>The camera's size for a fish that has grown so often.</summary>
    public float GetCurrenLevelZoomSize(int level) => BubbleGameSetting.defaultZoomSize + 6 / BubbleGameSetting.totalZoomSize * level;

    public void UpdateProgress(int current) => uiMgr.UpdateProgress(current);

    public void OpenCheck() => StartTask(Watch());

    IEnumerator Watch()
    {
        while (!isEnterBoss && player != null && boss != null)
        {
            CheckEnterBossProgress();
            // While a lesson waits for the player, nobody swims past him.
            foreach (BaseFish fish in enemyFishList)
            {
                if (fish == null || !fish.isAlive) continue;
                fish.currentfight.ShowDanger(fish.GetCurrentFight() >= player.GetCurrentFight());
                if (!isInTut && fish.isPause) fish.CheckPlayerDistance(player.transform.position);
            }
            yield return Wait.FrameEnd;
        }
    }

    public void CheckEnterBossProgress()
    {
        if (isEnterBoss || MathF.Abs(player.transform.position.x - boss.transform.position.x) >= CheckDistance) return;
        Managers.Play("Bubble_Boss");
        Managers.Feel(HapticType.Warning);
        uiMgr.ShowProgress(boss.GetCurrentFight());
        player.SwitchToBoss();
        JoyStick.canInput = false;
        JoyStick.gameObject.SetActive(false);
        StartTask(Duel());
    }

    IEnumerator Duel()
    {
        boss.SwitchToEat();
        isEnterBoss = true;
        boss.transform.rotation = Rotation.Euler(0, -180, 0);
        meetPos = GetMovePos(player.transform.position, boss.transform.position);
        yield return ShowBoss(boss.transform.position);
        isPlayerWin = CheckWin();
        player.SetDisplayLayer(!isPlayerWin);
        boss.SetDisplayLayer(isPlayerWin);
        while (!isBossArv || !isPlayerAvr) yield return null;
        // Of two equal ones the boss eats.
        if (isPlayerWin) player.Devour(boss);
        else boss.Devour(player);
        StopTasks();
    }

    public override void Update()
    {
        if (!isEnterBoss || boss == null || player == null) return;
        isBossArv = isBossArv || Meet(boss.transform, BossHaste);
        isPlayerAvr = isPlayerAvr || Meet(player.transform, PlayerHaste);
    }

    bool Meet(Transform fish, float haste)
    {
        Vector3 place = fish.position;
        bool isThere = Vector2.Distance(place, meetPos) < Met;
        fish.position = Vector3.Slerp(place, new Vector3(meetPos.x, meetPos.y, place.z), Clock.deltaTime * haste);
        return isThere;
    }

    public bool CheckWin() => player.GetCurrentFight() > boss.GetCurrentFight();

    public override void CheckGame(Message msg)
    {
        if (msg.Body is FishType.Boss) Win();
        else if (msg.Body is FishType.Player) Fail();
    }

    public override void Win()
    {
        if (!isProgressFinish) player.Burp();
        base.Win();
        PauseGame();
    }

    public override void Fail()
    {
        base.Fail();
        // Who never touched the screen still sees the hint.
        uiMgr.control_Text.SetActive(false);
        PauseGame();
    }

    public override void PauseGame()
    {
        base.PauseGame();
        if (player != null) player.Pause();
        foreach (BaseFish fish in enemyFishList)
            if (fish != null) fish.SwitchToEat();
    }

    public override void ForgetRun() => ClearCache();

    public void ClearCache()
    {
        StopTasks();
        isEnterBoss = isBossArv = isPlayerAvr = false;
        if (JoyStick != null) JoyStick.canInput = true;
    }

    public void StartTut()
    {
        player.PauseWithTut();
        if (currentTut == null) currentTut = Copy(TutGo, uiMgr.screenCanvas.transform);
        currentTut.SetActive(true);
        isInTut = true;
    }

    public void CloseTut()
    {
        VorqGame.DestroyVorq(currentTut);
        currentTut = null;
        isInTut = false;
        player.SwitchToMove();
    }
}
