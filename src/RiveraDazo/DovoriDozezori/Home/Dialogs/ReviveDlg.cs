/*
 * Offers a dead hero another try. OnEnable chooses between two forms: in a level of time a count
 * runs down and can be hurried, in a level of steps the offer waits until it is closed. Either way
 * it ends in GiveUp, which opens the result, or after a seen film in Revive, which brings the hero
 * back and sets the game going. Both leave through Hide.
 */
namespace DovoriDozezoriEnter;

/// <summary>Back on his feet, for a film; the offer runs out.</summary>
public class ReviveDlg : BaseDlg
{
    /// <summary>
    /// Updates for one count: nine counts take 540 of them, nine seconds at 60 frames a second.
    /// </summary>
    const int FramesOfCount = 60;

    [NotStored] public bool goTimeBool = true;
    public Label countDownText;
    public int allTime = 9, allTime2, timeGo;
    public Button reviveBtn, closeBtn;
    public ClipPlayer reviveAnim, centerAnim;
    public Image title;

    /// <summary>Chinese, and English.</summary>
    public List<Sprite> titleSprite = new();
    public GameObject stepsObj;
    public Label stepsText;
    public GameObject quickenBtn;

    static ScenesInfo scenes => ScenesInfo.instance;
    static bool countsSteps => scenes.gameType == (int)GameType.steps;

    /// <summary>
    /// Everything is set anew here, since the last use left the buttons off and the count spent.
    /// </summary>
    public override void OnEnable()
    {
        title.sprite = titleSprite[AppData.instance.languageType == LanguageType.English ? 1 : 0];
        EnableButtons(true);
        SDKControl.Instance.Count("5", "Revive", ("Revive", "showRevive"));
        allTime2 = allTime;
        timeGo = 0;
        // Steps do not run out by themselves, so there is no hurry.
        bool waits = countsSteps;
        // A count can be hurried but not closed; a waiting offer can be closed and has nothing to
        // hurry.
        quickenBtn.SetActive(!waits);
        closeBtn.gameObject.SetActive(waits);
        stepsText.text = "+" + DatasInfo.instance.reviveSteps;
        reviveAnim.gameObject.SetActive(!waits);
        stepsObj.SetActive(waits);
        goTimeBool = !waits;
    }

    void EnableButtons(bool on) => reviveBtn.enabled = closeBtn.enabled = on;

    public override void Update() => CountDown();

    public void CountDown()
    {
        // The order matters: timeGo is the last condition, so it stands still while a film plays
        // or when no count runs.
        if (goTimeBool && !SDKControl.Instance.videoAdPlayingBool && ++timeGo >= FramesOfCount)
        {
            timeGo = 0;
            reviveAnim.Play("ReviveAnim");
            // QuickenBtn can already have brought the count to 0. The next step then makes it -1,
            // which ends the offer too, and the line below puts it back to 0 for the label.
            if (--allTime2 <= 0)
            {
                allTime2 = 0;
                GiveUp();
            }
        }
        countDownText.text = allTime2.ToString();
    }

    void GiveUp()
    {
        EnableButtons(false);
        // Stops the count, which would otherwise give up again while the dialog is leaving.
        goTimeBool = false;
        Hide(() => UIManager.instance.ShowDlg<ResultDlg>(new Dictionary<string, object> { ["unlockScenes"] = false }));
    }

    public void OnClickBtnList(GameObject button)
    {
        SoundManager.instance.Play(SoundId.UIBtn);
        if (button.name == "CloseBtn") GiveUp();
        else if (button.name == "QuickenBtn") allTime2 = Math.Max(0, allTime2 - 1);
        else if (button.name == "ReviveBtn")
        {
            SDKControl.Instance.Count("5", "Revive", ("Revive", "clickRevive"));
            SDKControl.Instance.ShowFilm("reviveAD", seen =>
            {
                // An unseen film changes nothing: the offer stays and the count goes on.
                if (!seen) return;
                EnableButtons(false);
                Hide(Revive);
            });
        }
    }

    void Revive()
    {
        // The else belongs to the inner question, so without teachingBool neither counter is set
        // up again.
        RunDlg run = RunDlg.instance;
        if (AppData.instance.teachingBool)
            if (countsSteps) run.stepsCountDown.Init(true, false);
            else run.runCountDown.Init(true);
        // The hero is reborn in here, before TestGameOver looks at the game.
        LoadIngAnimBack3();
        PlayerControl.instance.TestGameOver();
        SDKControl.Instance.Count("5", "Revive", ("Revive", "adBackRevive"));
    }

    /// <summary>
    /// The action runs first and the dialog is hidden after it, so the result is already asked for
    /// when this one goes.
    /// </summary>
    public void Hide(Action action) => Leave(centerAnim, () =>
    {
        action();
        UIManager.instance.HideDlg<ReviveDlg>(false);
    });

    public void LoadIngAnimBack3()
    {
        UIManager.instance.HideDlg<ResultDlg>(false);
        PlayerControl player = PlayerControl.instance;
        player.BeReborn();
        TopLevelsDlg.instance.PlaceInfo();
        TopLevelsDlg.instance.Alpha(0, 1.2f, false);
        player.uiPlayerCamera.SetActive(false);
        player.gameStart = EnemyPool.instance.aiMoveBool = true;
        RunDlg.instance.preventBtnBool = false;
    }
}
