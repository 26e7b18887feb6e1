/*
 * Runs the overlay of a level from reset to play. Init clears what the last level left, and OnShow
 * resets what belongs to one showing. The start button leads through StartGame, which hands
 * StartGameNow to the camera move; that opens play, or one of the three lessons, and picks the
 * dial. Update then refreshes the pause button and runs the money and combo counts. Other code
 * reaches the dialog through instance, which Awake sets, and nearly all of it needs
 * PlayerControl.instance.
 */
namespace DovoriDozezoriEnter;

/// <summary>What lies over a running level: its name, the combo, the boss's strength, the hero's points, and the way to a pause.</summary>
public partial class RunDlg : BaseDlg
{
    public static RunDlg instance;

    AppData _thisAppData;
    public GameObject stopBtn;
    public bool preventBtnBool;
    public GameObject choicePanel, btnStartObj;
    public int lvMoneyNum;

    /// <summary>Badges of enemies.</summary>
    public List<UIAIInfo> uiAIInfoList = new();
    public Animator vibrationAnim;
    public ClipPlayer bossTipAnim;
    public Label nowLv;
    public GameObject teach;

    /// <summary>What a cone means, in two pictures: there before the first swipe among guards.</summary>
    public GameObject coneSigns;
    public RunCountDown runCountDown;
    public StepsCountDown stepsCountDown;
    public Animator redWarning;
    public ResultAtkHPInfo atkInfo, hpInfo;
    public Image heroIcon, weaponIcon;
    public int showAtkHpFour;

    /// <summary>The hero was just hurt.</summary>
    [NotStored] public bool tophpShowBool;

    /// <summary>The lesson about cones was given in this level.</summary>
    [NotStored] public bool wasWarned;

    /// <summary>
    /// Looked up once and then kept, so a later change of AppData.instance is not noticed here.
    /// </summary>
    public AppData thisAppData => _thisAppData ??= AppData.instance;

    /// <summary>The first three stages are lessons.</summary>
    bool isLesson => thisAppData.teaching is >= 1 and <= 3;

    public override void Awake() => instance = this;

    public void Init()
    {
        ShowRedWarning(false);
        ShowTeach(false);
        // Hiding leaves the dials' counts alone; they are filled again when shown.
        ShowRunCountDown(false);
        HideChoice();
        freeBool = freeBool2 = true;
        if (DatasInfo.instance.skillChoose) RandomItem();
        _topMoneyShowTime = 0;
        topMoneyNum = 0;
        foreach (UIAIInfo badge in uiAIInfoList) badge.aiTopHp.SetActive(false);
        ForgetCombo();
        comboText.text = "0";
        comboObj.SetActive(false);
        killAnim.gameObject.SetActive(false);
        bossTipAnim.gameObject.SetActive(false);
        ShowStopBtn();
    }

    /// <summary>Lessons know no pause, nor does a level that is over.</summary>
    void ShowStopBtn() => stopBtn.SetActive(thisAppData.teaching > 3 && !PlayerControl.instance.gameOver);

    void HideChoice()
    {
        btnStartObj.SetActive(false);
        choicePanel.SetActive(false);
        PlayerControl.instance.uiPlayerCamera.SetActive(false);
    }

    public override void OnShow(object obj)
    {
        thisAppData.useTryBool = true;
        wasWarned = false;
        chooseItemAnimTime = 0;
        bossBlood.SetActive(false);
        preventBtnBool = false;
        // The level's name stays hidden until StartGameNow shows it.
        nowLv.gameObject.SetActive(false);
        firstBool = true;
        base.OnShow(obj);
    }

    public void RefreshNowLv() => nowLv.text = "Lv:" + ScenesInfo.instance.lv_Id;

    public void StartGame()
    {
        SDKControl.Instance.DoStatisticsLevel(1, LevelStatus.Start);
        bossTipAnim.gameObject.SetActive(false);
        PlayerControl.instance.mCameraMove(StartGameNow, CameraState.Start);
    }

    /// <summary>
    /// Past the lessons the dial starts at once. In stage 1 the teaching picture waits for a first
    /// swipe, stage 2 starts right away with the cone signs, and stage 3 shows the picture and a
    /// dial that was told not to run.
    /// </summary>
    public void StartGameNow()
    {
        Log.Info("开始游戏3...");
        if (TopLevelsDlg.instance != null && TopLevelsDlg.instance.gameObject.activeInHierarchy) TopLevelsDlg.instance.Alpha(0, 1, false);
        HideChoice();
        preventBtnBool = false;
        if (!isLesson)
        {
            ShowRunCountDown(true);
            ShowTeach(false);
            runCountDown.goTimeBool = true;
        }
        else
        {
            int stage = thisAppData.teaching;
            PlayerControl hero = PlayerControl.instance;
            // Lessons keep the enemies from moving.
            EnemyPool.instance.aiMoveBool = false;
            // Whoever has swiped before the first lesson needs none: it would hold him in the middle of his dash.
            hero.gameStart = stage == 2 || stage == 1 && hero.hasLeftStart;
            if (!hero.gameStart) ShowTeach(true);
            if (stage == 3)
            {
                ShowRunCountDown(true);
                runCountDown.PlayAnim("Big");
            }
        }
        nowLv.gameObject.SetActive(true);
        coneSigns.SetActive(thisAppData.teaching == 2);
    }

    /// <summary>
    /// Every game type but time counts dashes, so at most one dial is up. Each showing sets it back
    /// to full, so calling this in the middle of a level gives back all time or dashes.
    /// </summary>
    public void ShowRunCountDown(bool show)
    {
        bool countsSteps = ScenesInfo.instance.gameType != (int)GameType.time, runs = thisAppData.teaching != 3;
        runCountDown.gameObject.SetActive(show && !countsSteps);
        stepsCountDown.gameObject.SetActive(show && countsSteps);
        if (!show) return;
        if (countsSteps) stepsCountDown.Init(runs, false);
        else runCountDown.Init(runs);
    }

    /// <summary>
    /// Picture and camera go on and off together; one left on alone would outlast the lesson.
    /// </summary>
    public void ShowTeach(bool show)
    {
        teach.SetActive(show);
        PlayerControl.instance.teachCamera.SetActive(show);
    }

    public void ShowRedWarning(bool show)
    {
        redWarning.gameObject.SetActive(show);
        // Plays from the first frame each time, so repeated warnings flash again.
        if (show) redWarning.Play("RedWarning", 0, 0);
    }

    public override void Update()
    {
        // The money and combo counts go by frames, so skipping them here keeps a combo alive
        // through a pause.
        if (PlayerControl.instance.stopBool) return;
        ShowStopBtn();
        CountMoney();
        CountCombo();
    }

    /// <summary>
    /// Nothing here follows the hero by itself: call it after each change of points, hero or
    /// weapon.
    /// </summary>
    public void RefreshAtkHp()
    {
        PlayerControl player = PlayerControl.instance;
        AppData data = thisAppData;
        hpInfo.Show(player.bloodVolume);
        showAtkHpFour = atkInfo.Show(player.attackNum);
        // A hero or weapon on trial hides the owned one. Both kinds share tryId, and tryType tells
        // which list it belongs to; with a weapon on trial the hero's icon still comes from
        // nowPlayerId.
        heroIcon.sprite = UIManager.instance.heroList[data.tryType == TryType.Hero ? data.tryId : data.nowPlayerId];
        weaponIcon.sprite = UIManager.instance.weaponIcon[data.tryType == TryType.Weapon ? data.tryId : data.weaponId];
    }

    /// <summary>
    /// Buttons are told apart by the names of their objects, so renaming one in the scene cuts it
    /// off. An unknown name only hides the tips and clicks.
    /// </summary>
    public void BtnClick(GameObject button)
    {
        UIManager.instance.HideMoveTips();
        SoundManager.instance.Play(SoundId.UIBtn);
        if (button.name == "StopBtn")
        {
            // A level that is over cannot be paused, even if the button is still up in this frame.
            if (PlayerControl.instance.gameOver) return;
            // This one flag halts the dialog's counts, both dials and the traps.
            PlayerControl.instance.stopBool = true;
            UIManager.instance.ShowDlg<StopDlg>(null);
        }
        else if (button.name == "BtnStart")
        {
            HideChoice();
            preventBtnBool = false;
            StartGame();
        }
    }

    public void OnClickExit()
    {
        App.instance.OnClose();
        Log.Info("OnClickExit");
    }

    public void OnClickReset() => App.instance.OnReset();

    /// <summary>
    /// Scales screen pixels to a 1280 by 720 layout: on a 1920 by 1080 screen (960, 540) becomes
    /// (640, 360).
    /// </summary>
    public Vector2 GetUIPosByScreen(float x, float y) => new(x * 1280 / Screen.width, y * 720 / Screen.height);
}
