/*
 * Runs a level from the screen's side: it fills the displays, keeps the clock and turns the
 * battle's events into one result for the game. DoInit collects the parts and hands on the
 * weapon's values, so it has to come first. OnStartEvent clears the old battle, sets the level's
 * targets and starts the clock. From then on UpdateTimer and OnBattleEvent drive the level, until
 * ShowFail or OnBattleSuccess closes it. Both share mResultLock, so the first result stands until
 * Restart opens the lock and plays the same level again.
 */
namespace ZizedOzoziru.QoppGame;

/// <summary>All that lies over the battle: time, level, sight. It begins the levels and tells the game how they end.</summary>
public class WndBattleMain() : WindowBase("Battle", "WndBattleMain")
{
    /// <summary>The one weapon of this game.</summary>
    internal const int WeaponId = 1;

    /// <summary>More than anybody throws.</summary>
    const int Knives = 9999;

    /// <summary>The hint's finger leaves the face free.</summary>
    const float BelowFace = 70;

    /// <summary>Seconds.</summary>
    const float TimerStep = 0.1f;

    /// <summary>Seconds that a knife in a friend costs. Without it, knives thrown anywhere would win many levels.</summary>
    const float FriendCost = 5;

    /// <summary>The level's time, and what is used of it. (The name is fixed.)</summary>
    float m_totalTime, m_elpaseTime;

    /// <summary>Game time at the last look at the clock; 0 before it.</summary>
    float m_startTimeStamp;
    public float m_lastTime, vibrateNum;
    BattleManagerBehaviour m_battleMgr;
    /// <summary>
    /// OnStartEvent sets it, and Restart plays this number again.
    /// </summary>
    int mLevel = 1;
    int m_totalWave;
    UiController Ctrl_Battle, Ctrl_TimerWarning, Ctrl_WaveCount, Ctrl_NextWave;
    Slider m_Pro_Timer;
    UiGroup m_Img_Aim;
    readonly ComLevel m_Com_Level = new();
    Label m_Txt_Time;
    UiObject m_Com_HeadShot;
    UiTransition Ani_HeadShot, Ani_Lost;

    /// <summary>How many still have to fall.</summary>
    Label leftCount;
    Label headCount, timeUp, lostTime;

    /// <summary>Shows the first throw.</summary>
    Transform hand;

    /// <summary>How the level ended is told already.</summary>
    bool mResultLock;

    static ZededEvoruzidEnter game => ZededEvoruzidEnter.Instance;

    protected override void DoInit()
    {
        Ctrl_NextWave = FindController("Ctrl_NextWave");
        Ctrl_Battle = FindController("Ctrl_Battle");
        Ctrl_Battle.selectedIndex = 0;
        Ctrl_WaveCount = FindController("Ctrl_WaveCount");
        var timer = (UiGroup)FindObject("m_Pro_Timer");
        m_Pro_Timer = timer.Get<Slider>();
        Ctrl_TimerWarning = timer.GetController("Ctrl_Warning");
        m_Img_Aim = (UiGroup)FindObject("m_Img_Aim");
        m_Com_Level.Init((UiGroup)FindObject("m_Com_Level"));
        m_Txt_Time = FindObject("m_Txt_Time").Get<Label>();
        m_Com_HeadShot = FindObject("m_Com_HeadShot");
        (Ani_HeadShot, Ani_Lost) = (FindTransition("Ani_HeadShot"), FindTransition("Ani_Lost"));

        (leftCount, headCount) = (Part("Com_Left").Find("Count").GetComponent<Label>(), Part("Com_Heads").Find("Count").GetComponent<Label>());
        (timeUp, hand) = (Part("Com_TimeUp").GetComponent<Label>(), Part("Com_Hand"));
        lostTime = Part("Com_Lost").GetComponent<Label>();
        lostTime.text = "-" + FriendCost + "s";
        m_Com_HeadShot.rectangle.Find("Text").GetComponent<Label>().text = game.headText;
        timeUp.text = game.timeUpText;

        // The scene must already hold an object "Battle" with its manager, whose events come back
        // through OnBattleEvent.
        m_battleMgr = GameObject.Find("Battle").GetComponent<BattleManagerBehaviour>();
        m_battleMgr.InitInfo(m_Img_Aim, OnBattleEvent);
        UpdateWeaponEvent();
        game.restartcallback = Restart;
    }

    Transform Part(string name) => contentPane.GetChild(name).rectangle;

    /// <summary>
    /// Joins the weapon's row with its growth row for level 1 and leaves the result in
    /// BattleDataManager, where KnifeHits reads it. Without a growth row, damage, speed and
    /// critical value stay as a new BattleWeaponItem has them.
    /// </summary>
    static void UpdateWeaponEvent()
    {
        WeaponStaticItem weapon = WeaponStatic.I.GetById(WeaponId);
        var item = new BattleWeaponItem
        {
            weaponPath = weapon.weaponPath, shootPath = weapon.shootPath, bulletPath = weapon.bulletPath, audioPath = weapon.audioPath, atkEffect = weapon.atkPath,
        };
        if (WeapongrowStatic.I.List.Find(row => row.wid == weapon.id && row.level == 1) is { } grown)
        {
            item.damage = grown.damage;
            // Kept: whole multiples only, so 15000 is 1.
            item.speedRatio = grown.speed / 10000;
            // Cut to whole multiples: 25000 gives 2 and 9999 gives 0, and at 0
            // KnifeHits.DrawDamage leaves the damage as it is.
            item.critVal = grown.critical < 1 ? grown.critical : grown.critical / 10000;
        }
        // Row 1 must exist and its param2 must be a whole number, or the window's setup ends in an
        // exception.
        ConfigStaticItem range = ConfigStatic.I.GetById(1);
        (item.minCritPer, item.maxCritPer) = (range.param1, int.Parse(range.param2));
        BattleDataManager.GetInstance().SetWeaponData(item);
    }

    public void OnStartEvent(int levelId)
    {
        // Kept first, because InitBattleData and OnStartBattle look the level up by it.
        mLevel = levelId;
        m_battleMgr.ClearBattle();
        Ctrl_Battle.selectedIndex = 1;
        InitBattleData();
        OnStartBattle();
    }

    void InitBattleData()
    {
        // Cleared before the level is looked up, so a number without a row leaves no old targets
        // behind.
        m_battleMgr.ClearWaveTargetData();
        m_totalWave = 1;
        if (LevelStatic.I.GetById(mLevel) is not { } level) return;
        m_totalWave = level.index;
        // The f in the scale keeps the fraction: 12500 gives 1.25, where whole numbers would give
        // 1.
        m_battleMgr.SetWaveTargetData(level.id, [.. EnemyStatic.OfLevel(level).Select(static enemy => new TargetItem
        {
            staticId = enemy.id, modelPath = enemy.model, aiFile = enemy.moveAi, addCoin = enemy.addCoin, addExp = enemy.addExp, hp = enemy.hp,
            isTarget = enemy.isTarget == 1, modelScale = enemy.showScale / 10000f,
        })]);
    }

    void OnStartBattle()
    {
        if (LevelStatic.I.GetById(mLevel) is not { } level)
        {
            Log.Info("nil == levelSI , level = " + mLevel);
            Log.Error("There is no level " + mLevel);
            // Or the player would stand in an empty scene for ever.
            ShowFail();
            return;
        }
        Ctrl_NextWave.selectedIndex = 0;
        m_Com_Level.OnUpdateLevel(level.group, level.index, m_totalWave);
        m_totalTime = m_Pro_Timer.maxValue = level.limitTime;
        UpdateTimerView(m_totalTime);
        m_elpaseTime = 0;
        StartTimer();
        BattleDataManager.GetInstance().SetBulletCount(Knives);
        m_battleMgr.StartBattle(level.id);
        game.BeginRun(m_battleMgr.targetsLeft);
        ShowLeft();
        CountHeads(0);
        timeUp.gameObject.SetActive(false);
        m_Com_HeadShot.gameObject.SetActive(false);
        lostTime.gameObject.SetActive(false);
        ShowHand();
    }

    void ShowLeft()
    {
        // With a goal of 5 and 2 targets left, 3 are reached.
        game.reached = game.goal - m_battleMgr.targetsLeft;
        leftCount.text = m_battleMgr.targetsLeft.ToString();
    }

    void CountHeads(int count)
    {
        BattleDataManager.GetInstance().SetHeadShotCount(count);
        game.stars = count;
        headCount.text = count.ToString();
    }

    /// <summary>The first level's hint, until the first touch.</summary>
    void ShowHand()
    {
        if (mLevel != 1) return;
        hand.gameObject.SetActive(true);
        Vector2 head = m_battleMgr.GetFirstTargetHeadPos();
        Rect room = ((Rectangle)hand.parent).rect;
        // Counts head.x from the left edge and head.y down from the top: in a room with xMin -360
        // and yMax 640, a head at (100, 200) puts the hand at (-260, 370).
        hand.localPosition = new Vector3(room.xMin + head.x, room.yMax - head.y - BelowFace, 0);
    }

    public void StartTimer()
    {
        // Removes a timer that still runs, or a restart would leave two ticking side by side.
        StopTimer();
        m_startTimeStamp = Clock.time;
        TimerUtils.Add(TimerStep, 0, UpdateTimer);
    }

    public void StopTimer() => TimerUtils.Remove(UpdateTimer);

    public void UpdateTimer(object param = null)
    {
        float now = Clock.time;
        // A stamp of 0 gives nothing to measure from, so this tick just sets it.
        if (m_startTimeStamp == 0)
        {
            m_startTimeStamp = now;
            return;
        }
        // Adds the game time that has passed, not TimerStep, so late ticks lose nothing.
        m_elpaseTime += now - m_startTimeStamp;
        m_startTimeStamp = now;
        game.seconds = m_elpaseTime;
        float left = m_totalTime - m_elpaseTime;
        // Warns in the last third: with 30 seconds, from 10 left on.
        Ctrl_TimerWarning.selectedIndex = left <= m_totalTime / 3 ? 1 : 0;
        // LoseTime can bring this on early: 28 of 30 seconds used and 5 added leave -3. The
        // display then gets 0.
        if (left <= 0)
        {
            OnTimeOutEvent();
            StopTimer();
            left = 0;
        }
        UpdateTimerView(left);
    }

    public void UpdateTimerView(float newTime)
    {
        m_Pro_Timer.value = newTime;
        // Rounded up: 0.2 seconds left still show as 1s.
        m_Txt_Time.text = MathF.Ceiling(newTime) + "s";
    }

    public void OnTimeOutEvent()
    {
        // When the battle is over already, its result stands and the clock changes nothing.
        if (!m_battleMgr.IsInBattle()) return;
        m_battleMgr.StopBattle();
        timeUp.gameObject.SetActive(true);
        m_battleMgr.ShowEnding(false);
        ShowFail();
    }

    public void OnBattleEvent(string eventName, object param)
    {
        if (eventName == BattleManagerBehaviour.BattleResultEventName)
        {
            // Anything but a true value is a loss, null too.
            if (param is not true)
            {
                ShowFail();
                return;
            }
            StopTimer();
            OnBattleSuccess();
        }
        else if (eventName == BattleManagerBehaviour.BattleDestroyObjEventName) ShowLeft();
        else if (eventName == BattleManagerBehaviour.FriendHit) LoseTime();
        else if (eventName == BattleManagerBehaviour.BattleHeadShotEventName && param is true)
        {
            // BattleRoleBehaviour.OnDie sends this event for other deaths too, with false; those
            // do not get here.
            CountHeads(BattleDataManager.GetInstance().GetHeadShotCount() + 1);
            m_Com_HeadShot.gameObject.SetActive(true);
            Ani_HeadShot.Play();
        }
    }

    void LoseTime()
    {
        if (!m_battleMgr.IsInBattle()) return;
        // Time is taken by ageing the level; display and result follow at the next UpdateTimer.
        m_elpaseTime += FriendCost;
        lostTime.gameObject.SetActive(true);
        lostTime.GetComponent<SoundSource>().Play();
        Ani_Lost.Play();
    }

    public void ShowFail()
    {
        if (mResultLock) return;
        // Locked before OnStopBattle, so that an event sent while the battle is called off finds
        // the level decided.
        mResultLock = true;
        OnStopBattle();
        game.Fail();
    }

    public void OnBattleSuccess()
    {
        if (mResultLock) return;
        mResultLock = true;
        OnStopBattle();
        game.Finish();
    }

    public void OnStopBattle()
    {
        Ctrl_Battle.selectedIndex = 0;
        hand.gameObject.SetActive(false);
        m_battleMgr.CallOff();
    }

    public void Restart()
    {
        // Opened before the start: a level without a row fails inside OnStartEvent, and a closed
        // lock would swallow that ShowFail.
        mResultLock = false;
        OnStartEvent(mLevel);
    }
}
