using System.Collections;
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>The referee of the ropes: sets pegs and fish out, tells the player where he may swim, and leads him and the boss into their duel.</summary>
public partial class PRGameMgr : DuelGameMgr
{
    const int Hero = 1002;

    /// <summary>How near a duellist must come to the meeting point, and the share of the way that he swims in a second.</summary>
    const float Met = 2, Haste = 0.1f;

    /// <summary>From the middle to the edge of the largest level, the walls beside a channel, and how near the camera comes.</summary>
    const float Wide = 4, High = 5.6f, Wall = 1, Nearest = 0.72f;

    /// <summary>Seconds before the bite.</summary>
    const float Glare = 2;

    /// <summary>Where a number may stand beside its fish, in shares of the screen, the best place first.</summary>
    static readonly Vector2[] besides = [new(0, 0.04f), new(0, -0.04f), new(0.065f, 0), new(-0.065f, 0), new(0.05f, 0.04f), new(-0.05f, 0.04f), new(0.05f, -0.04f), new(-0.05f, -0.04f)];

    /// <summary>How far from pegs and ropes it is readable, from other fish clearly not theirs, and from the exit before calm water.</summary>
    const float FromRopes = 0.36f, FromFish = 0.7f, FromExit = 0.75f;

    static readonly Color danger = new(1, 0.24f, 0.24f);

    [NotStored] public Vector2 StartPos, EndPos;
    [NotStored] public List<Vector2> bossPosList;

    /// <summary>All but the player.</summary>
    [NotStored] public List<PRBaseFish> enemyList = new();
    [NotStored] public List<PRSingleNode> nodeList = new();
    public PRBaseFish playerGo, enemyGo;
    [NotStored] public PRBaseFish player, boss;

    /// <summary>Of the winner; the second is kept for the templates.</summary>
    public Vector3 ScaleOutSize = new(2, 2, 2), ScaleInSize = new(0.2f, 0.2f, 0.2f);
    public PRGameSetting _gameSetting;
    [NotStored] public PRPathFinder _pathFinder;
    [NotStored] public List<PRFishConfig> _configList;
    public GameObject BackgroundGo;
    [NotStored] public GameObject Background_current;
    [NotStored] public bool isInTut;
    public RopeWay way;
    public GameObject TutGo;
    [NotStored] public GameObject currenttTut;

    /// <summary>Of the way to the meeting point: its length, and the share that is left.</summary>
    [NotStored] public float playerCheckDistance, bossCheckDistance, progress_Player, progress_Boss;
    PRInputMgr input;

    static PRLevel level => (PRLevel)Managers.levels.curLevel;

    public override void StartLevel()
    {
        Managers.cameras.SetRatio();
        Approach();
        Init();
    }

    /// <summary>A small level is looked at from nearer.</summary>
    void Approach()
    {
        float wide = 0, high = 0;
        foreach (PRPathNode point in level.GetComponentsInChildren<PRPathNode>())
        {
            Vector3 place = point.transform.position;
            (wide, high) = (MathF.Max(wide, MathF.Abs(place.x)), MathF.Max(high, MathF.Abs(place.y)));
        }
        float share = Math.Clamp(MathF.Max((wide + Wall) / Wide, (high + Wall) / High), Nearest, 1);
        Managers.cameras.ZoomWith2D(Managers.cameras.mainCam.orthographicSize * share, 0, null);
    }

    public override void Init()
    {
        base.Init();
        Managers.messages.RegisterListener(MessageCenter.PRMessageType.SwitchNode, RefreshNode);
        fightMg = 1;
        isEnterBoss = isBossArv = isPlayerAvr = false;
        way.Show(null);
        InitPlaces();
        if (Background_current == null) Background_current = Copy(BackgroundGo, transform);
        Background_current.transform.SetPose(new Vector3(0, -20, 0), Rotation.identity);
        Background_current.transform.localScale = Vector3.one;
        nodeList = level.nodesList;
        foreach (PRSingleNode peg in nodeList) peg.Init();
        _pathFinder = level.PathFinder;
        _pathFinder.Init(level.gameObject);
        PRFishConfig[] table = ((PRConfigMgr)Managers.config).FishConfigs;
        _configList = table is null ? null : [.. table];
        boss = null;
        player = Copy(playerGo, level.transform);
        player.transform.SetPose(StartPos, Rotation.identity);
        player.Init(Hero, FishType.Player);
        _pathFinder.InitAllPathCanPass(StartPos);
        enemyList = new();
        foreach (BubblePlaceHolder mark in level.enemyPlaceList) SetOut(mark);

        CameraMgr cameras = Managers.cameras;
        cameras.follower.Init(_gameSetting.cameraClampLength, _gameSetting.followOffset, _gameSetting.zoomBasicDuration, _gameSetting.zoomLerpFactor, new Vector2(100, 100));
        cameras.SetPlayerFollow(player.gameObject);
        input = uiMgr.GetComponentInChildren<PRInputMgr>(true);
        input.Init();
        uiMgr.ShowLevel();
        if (boss != null) uiMgr.ShowProgress(boss.GetCurrentFight());
        player.InitMove();
    }

    public void InitPlaces()
    {
        StartPos = Vector2.zero;
        // A level with a boss may have no exit: then no point is one.
        EndPos = Vector2.one * float.PositiveInfinity;
        bossPosList = new();
        foreach (PRPlaces one in level.placesList)
        {
            Vector2 place = one.transform.position;
            if (one.PlaceType == PlaceType.Start) StartPos = place;
            else if (one.PlaceType == PlaceType.End) EndPos = place;
            else if (one.PlaceType == PlaceType.Boss) bossPosList.Add(place);
        }
    }

    void SetOut(BubblePlaceHolder mark)
    {
        Vector3 angles = mark.transform.eulerAngles;
        PRBaseFish fish = Copy(enemyGo, level.enemyGroup);
        fish.transform.SetPose(mark.transform.position, Rotation.Euler(0, angles.y, angles.z));
        if (mark.Type == FishType.Hurting) fish.gameObject.AddComponent<PRHurting>().Init(mark.detectEnd.transform.position);
        if (mark.Type == FishType.Patrol)
        {
            PRPatrolPlace[] ends = mark.GetComponentsInChildren<PRPatrolPlace>(true);
            Vector2 Place(PatrolPlaceType type) => ends.First(end => end.PatrolPlaceType == type).transform.position;
            fish.gameObject.AddComponent<PRPatrol>().Init(Place(PatrolPlaceType.Start), Place(PatrolPlaceType.End));
        }
        fish.Init(mark.id, mark.Type);
        if (mark.Type == FishType.Boss) boss = fish;
        enemyList.Add(fish);
        mark.gameObject.SetActive(false);
    }

    public PRFishConfig GetFishDataByID(int id)
    {
        if (_configList is not null) return _configList.Find(row => row.ID == id);
        Log.Error("data list not exist!");
        return default;
    }

    public void RefreshNode(Message message) => RefreshNode((bool)message.Body);

    public void RefreshNode(bool active)
    {
        Log.Info("switch node to" + active);
        foreach (PRSingleNode peg in nodeList) peg.SwitchNode(active);
    }

    /// <summary>The player has come to where the boss sees him.</summary>
    public void CallBoss()
    {
        if (isEnterBoss || boss == null) return;
        RefreshNode(false);
        way.Show(null);
        player.CloseMove();
        Managers.Play("Bubble_Boss");
        Managers.Feel(HapticType.Warning);
        uiMgr.ShowBossUI(true);
        StartTask(Duel());
    }

    IEnumerator Duel()
    {
        boss.FlipToTarget(player.transform.position.x, player.transform.position.y);
        meetPos = GetMovePos(player.transform.position, boss.transform.position);
        isEnterBoss = true;
        isPlayerWin = CheckWin();
        playerCheckDistance = Vector2.Distance(player.transform.position, meetPos);
        bossCheckDistance = Vector2.Distance(boss.transform.position, meetPos);
        while (!isBossArv || !isPlayerAvr) yield return Wait.FrameEnd;
        yield return Wait.Seconds(Glare);
        uiMgr.ShowBossUI(false);
        // Of two equal ones the boss eats.
        if (isPlayerWin) player.ProgressEat(boss);
        else boss.Devour(player);
        StopTasks();
    }

    public override void Update()
    {
        if (player != null)
        {
            foreach (PRBaseFish fish in enemyList)
                if (fish != null && fish.isAlive)
                {
                    fish.currentfight.num_Tex.color = fish.GetCurrentFight() <= player.GetCurrentFight() ? Color.white : danger;
                    MakeRoom(fish);
                }
            if (player.isAlive) MakeRoom(player);
        }
        if (!isEnterBoss || boss == null || player == null) return;
        if (!isBossArv) isBossArv = Meet(boss.transform, bossCheckDistance, !isPlayerWin, out progress_Boss);
        if (!isPlayerAvr) isPlayerAvr = Meet(player.transform, playerCheckDistance, isPlayerWin, out progress_Player);
    }

    /// <summary>A number moves aside where it would lie on a rope, or beside somebody else.</summary>
    void MakeRoom(PRBaseFish fish)
    {
        if (fish.currentfight == null) return;
        Camera eye = Managers.cameras.mainCam;
        float high = 2 * eye.orthographicSize;
        Vector2 place = fish.transform.position, seen = new(high * eye.aspect, high);
        // While he swims, it would jump from side to side.
        Vector2 best = fish == player && !nodeList.Exists(peg => peg.isOn) ? besides[0] : besides.MaxBy(offset => Room(fish, place + offset * seen));
        fish.currentfight.targetOffset = Vector2.MoveTowards(fish.currentfight.targetOffset, best, Clock.deltaTime * 0.3f);
    }

    /// <summary>How well a number can be read there as that of this fish: 1 is best.</summary>
    float Room(PRBaseFish fish, Vector2 number)
    {
        float room = MathF.Min(1, Vector2.Distance(EndPos, number) / FromExit);
        void Keep(Vector2 from, float far) => room = MathF.Min(room, Vector2.Distance(from, number) / far);
        foreach (PRSingleNode peg in nodeList)
            if (peg.gameObject.activeSelf) Keep(peg.Pos, FromRopes);
        foreach ((PRSingleHandle one, PRSingleHandle other) in _pathFinder.handlePairs)
            for (float share = 0.25f; share < 1; share += 0.25f) Keep(Vector2.Lerp(one.transform.position, other.transform.position, share), FromRopes);
        foreach (PRBaseFish other in enemyList)
            if (other != fish && other != null && other.isAlive) Keep(other.transform.position, FromFish);
        if (player != fish) Keep(player.transform.position, FromFish);
        return room;
    }

    bool Meet(Transform fish, float whole, bool isWinner, out float progress)
    {
        Vector3 place = fish.position;
        float left = Vector2.Distance(place, meetPos);
        progress = left / whole;
        fish.position = Vector3.Lerp(place, new Vector3(meetPos.x, meetPos.y, place.z), Clock.deltaTime * Haste);
        if (isWinner) Swell(fish, progress, ScaleOutSize);
        return left < Met;
    }

    public bool CheckWin() => boss.GetCurrentFight() < player.GetCurrentFight();

    public override void CheckGame(Message message)
    {
        if (message.Body is FishType.Boss) Win();
        else if (message.Body is FishType.Player) Fail();
    }

    /// <summary>He has reached the exit.</summary>
    public void CallWin()
    {
        player.DestroyFightUI();
        Win();
    }

    public override void Win()
    {
        if (!isProgressFinish) player.Feast();
        base.Win();
        PauseGame();
    }

    public override void Fail()
    {
        base.Fail();
        PauseGame();
    }

    public override void PauseGame()
    {
        base.PauseGame();
        player.PauseMove();
        way.Show(null);
        input.SwitchState(false);
    }

    public override void ForgetRun()
    {
        base.ForgetRun();
        ClearCache();
        if (input != null) input.ClearCacheData();
    }

    public void ClearCache() => player = boss = null;

    public void StartTut()
    {
        if (currenttTut == null) currenttTut = Copy(TutGo, level.transform);
        currenttTut.SetActive(true);
        isInTut = true;
    }

    /// <summary>The hand makes room for the player's own.</summary>
    public void ShowLesson(bool isOn) { if (isInTut && currenttTut != null) currenttTut.SetActive(isOn); }

    /// <summary>A rope has given him a way.</summary>
    public void CloseTutFirstStep()
    {
        VorqGame.DestroyVorq(currenttTut);
        currenttTut = null;
        isInTut = false;
    }

    /// <summary>Kept for lessons with a button of their own.</summary>
    public void CloseTut()
    {
        isInTut = false;
        input.gameObject.SetActive(true);
        Managers.messages.SendMessage(MessageCenter.PRMessageType.RopeChange, null);
        player.ResumeMove();
    }
}
