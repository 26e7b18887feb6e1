namespace vuskDaroRavuve.Scripts.UI;

/// <summary>The clock of a field: when it has run down, the level is lost.</summary>
public class StepSingleProcessView : MsgBehaviour
{
    /// <summary>How strongly crops fall in the picture beside the count.</summary>
    const string DROP_STRONG = "DropStrong";

    /// <summary>The bar of the time that is left.</summary>
    public Image playerProcess;
    public Label playerProcessText;
    Rectangle rectTransform;

    /// <summary>The bar's width: for all of the time, and at the start.</summary>
    public float ProcessWidth = 780, iniValue = 100;

    /// <summary>Seconds: left, and for each field of the level.</summary>
    [NotStored] public float curTime;
    public float totalTime = 30;
    public Animator cropEffAnimator;
    public Label cropCountText, timeText;
    StepCtrl currentStep;
    Transform contents;

    /// <summary>Kept: it grows as long as the level lasts.</summary>
    float harvestCount;
    Renderer cropEffRenderer;
    float playerSpeed;
    int cropCount;
    [NotStored] public bool canDountTime;

    /// <summary>The player has stopped the game, and whether the clock goes on after that.</summary>
    bool isPaused, goesOn;

    public override void Awake()
    {
        contents = transform.Find("Contents");
        cropCountText.text = "0";
        playerProcessText.text = "0.0%";
        cropEffRenderer = cropEffAnimator.GetComponent<Renderer>();
        timeText.gameObject.SetActive(false);
        curTime = totalTime;
        // What is left of the last field's time would look like that of the next.
        AddMsg(GameEvent.STEP_GAME_INIT, _ => Rewind());
        AddMsg(GameEvent.STEP_GAME_START, onStepGameStart);
        AddMsg(GameEvent.STEP_GAME_END, OnGameEnd);
        AddMsg(GameEvent.PLAYER_START_HARVEST, OnPlayerStartHarvest);
        AddMsg(GameEvent.PLAYER_END_HARVEST, OnPlayerEndHarvest);
        AddMsg(GameEvent.PLAYER_CROP_CHANGED, OnPlayerCropChanged);
        AddMsg(GameEvent.CROP_ADD_TIME, OnAddTime);
        AddMsg(GameEvent.GAME_RESUME, OnResume);
    }

    public override void Start() => transform.Find("Contents/Player/PauseButton").gameObject.SetActive(false);

    public void onStepGameStart(object[] senders)
    {
        currentStep = (StepCtrl)senders[0];
        contents.gameObject.SetActive(true);
        timeText.gameObject.SetActive(true);
        playerSpeed = currentStep.player.moveCtrl.speed;
        InitUI();
        // The game may be paused before the race begins.
        canDountTime = !isPaused;
        goesOn = true;
    }

    void Rewind()
    {
        curTime = totalTime;
        ShowTime();
        rectTransform = playerProcess.rectangle;
        SetWidth(iniValue);
        (cropCountText.text, playerProcessText.text) = ("0", "0.0%");
    }

    public void InitUI()
    {
        Rewind();
        ResMgr.Instance.LoadAsync<Texture>(SheetSettings.Folder + "textures/jiesuan/shouhuo6.png", picture =>
        {
            Log.Info(picture);
            if (picture != null) cropEffRenderer.material.mainTexture = picture;
        });
    }

    void SetWidth(float width) => rectTransform.sizeDelta = rectTransform.sizeDelta with { x = width };

    void ShowTime() => timeText.text = Main.FitZero(MathF.Floor(curTime / 60)) + ":" + Main.FitZero(MathF.Floor(curTime % 60));

    public override void Update()
    {
        if (!canDountTime) return;
        curTime -= Clock.deltaTime;
        ShowTime();
        SetWidth(ProcessWidth * curTime / totalTime);
        if (curTime > 0) return;
        canDountTime = false;
        LevelManager.Instance.OnLose();
        timeText.text = "0";
    }

    public void OnClickPause()
    {
        GamePauseView.instance.Show();
        isPaused = true;
        goesOn = canDountTime;
        canDountTime = false;
        ZevaDevaraRizid.Instance.Pause();
    }

    /// <summary>A clock that stood before the pause goes on standing: the field may be won already.</summary>
    public void OnResume(object[] senders)
    {
        isPaused = false;
        canDountTime = goesOn;
        ZevaDevaraRizid.Instance.Resume();
    }

    public void OnGameEnd(object[] senders) => canDountTime = goesOn = false;

    public void OnPlayerStartHarvest(object[] senders)
    {
        harvestCount += 2;
        cropEffAnimator.SetBool("isHarvest", true);
        cropEffAnimator.SetFloat(DROP_STRONG, harvestCount / 40 / playerSpeed);
    }

    public void OnPlayerEndHarvest(object[] senders) => cropEffAnimator.SetBool("isHarvest", false);

    public void OnPlayerCropChanged(object[] senders)
    {
        cropCount = (int)senders[0];
        cropCountText.text = cropCount.ToString(System.Globalization.CultureInfo.InvariantCulture);
    }

    public void OnAddTime(object[] senders) => curTime += (float)senders[0];
}
