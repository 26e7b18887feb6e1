/*
 * Drives the display of one run: progress, floor, gold, boss bar, warning and the sign of low hit
 * points. OnEnable subscribes to the referee and to ActionMgr, then Refresh puts the elements back
 * to their starting state and launches the task that begins the run. From then on Update polls
 * progress and hit points, while gold, boss steps and hits arrive as events. The pause panel's
 * active state doubles as the pause flag, which Update enforces.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>The screen of a run. Once it is shown the run begins.</summary>
public partial class PlayWindow : Component
{
    /// <summary>Below this share of his hit points the hero is in danger.</summary>
    const float LowHp = 0.1f;

    /// <summary>How far he has come, and the floor.</summary>
    public GameObject topBarGo;
    public Slider topBarSlider;
    public Label levelText;

    /// <summary>Gold of this run.</summary>
    public Label goldNumber;
    public GameObject awardGoldGo;

    /// <summary>Pulses while it is enabled.</summary>
    public ClipPlayer goldTween;
    public GameObject bossBloodGo;
    public Image bossBloodImage;
    public GameObject warningGo;
    public GameObject revivePanel;

    /// <summary>The time left to revive.</summary>
    public Image circleImage;
    public GameObject reviveStartPanel;
    public Label countDownText, percentText;

    /// <summary>What this run began with.</summary>
    public GameObject buffStartPanel;

    /// <summary>The hero's hit points, which follow him.</summary>
    public GameObject hpFollowUI;
    public GameObject stopPanel;
    /// <summary>
    /// Reads the panel itself, so there is no second flag to keep in step. It is false until Awake
    /// has set the instance.
    /// </summary>
    public static bool isPaused => Instance != null && Instance.stopPanel.activeSelf;

    /// <summary>What dice have added.</summary>
    public Label attackAddText, hpAddText;

    /// <summary>Around both.</summary>
    public GameObject addGo;

    /// <summary>The summoning boss has come.</summary>
    public bool isBossStart;
    public static PlayWindow Instance;
    public HPMessage[] hPMessages;

    /// <summary>A red edge around the screen; it ends by itself.</summary>
    public GameObject curHpEffectSprite;
    /// <summary>
    /// Flashes made by CutHpEffect, kept so that Refresh can destroy them before a new run.
    /// </summary>
    readonly List<GameObject> hpEffectList = new();
    public Image hpHintImage;

    static SceneControl referee => SceneControl.Instance;

    public override void Awake()
    {
        Instance = this;
        hpFollowUI.SetActive(false);
    }

    public override void OnEnable()
    {
        // Each handler added here needs its counterpart in OnDisable; one left behind would run
        // twice per event once the window is enabled again.
        referee.OnBossStartClick += BossStart;
        referee.OnReshKillNumberAction += RefreshGoldNumber;
        ActionMgr news = ActionMgr.Instance;
        news.OnAttackBossStep_One_Action += AttackBossStep_One;
        news.OnAttackBossStep_Two_Action += AttackBossStep_Two;
        news.OnAttackBossStep_Three_Action += AttackBossStep_Three;
        news.OnAttackBossStep_Four_Action += AttackBossStep_Four;
        news.OnPlayerCutHpAction += CutHpEffect;
        Refresh();
    }

    public override void OnDisable()
    {
        referee.OnBossStartClick -= BossStart;
        referee.OnReshKillNumberAction -= RefreshGoldNumber;
        ActionMgr news = ActionMgr.Instance;
        news.OnAttackBossStep_One_Action -= AttackBossStep_One;
        news.OnAttackBossStep_Two_Action -= AttackBossStep_Two;
        news.OnAttackBossStep_Three_Action -= AttackBossStep_Three;
        news.OnAttackBossStep_Four_Action -= AttackBossStep_Four;
        news.OnPlayerCutHpAction -= CutHpEffect;
        hpFollowUI.SetActive(false);
    }

    public void Refresh()
    {
        SetWarningActive(false);
        revivePanel.SetActive(false);
        reviveStartPanel.SetActive(false);
        awardGoldGo.SetActive(true);
        goldTween.enabled = false;
        // Besides hiding the panel this sets the clips of road and hero back to speed 1, which
        // matters when the last run was left during a pause.
        ShowPause(false);
        isBossStart = false;
        SetBossHpActive(false);
        UpdateBossHP(1);
        topBarSlider.value = 0;
        goldNumber.text = "0";
        // On a boss road the bar is only hidden; Update goes on setting its value.
        topBarGo.SetActive(SceneGen.Instance.GetRoadType != RoadType.Boss);
        hpHintImage.gameObject.SetActive(false);
        SoundSys.Instance.PlayBGMusic(BgMusicType.play);
        // The run itself starts in this task, so a further call of Refresh would start it once
        // more.
        StartTask(WaitHideTaskPanel());
        buffStartPanel.SetActive(referee.isStartShootSpeedUp || referee.isStartFireUp);
        levelText.gameObject.SetActive(true);
        SetPlayerInfoAdd(0, 0);
        for (int i = hpEffectList.Count - 1; i >= 0; i--) Destroy(hpEffectList[i]);
        hpEffectList.Clear();
    }

    /// <summary>Begins the run. (The name is fixed.)</summary>
    public IEnumerator WaitHideTaskPanel()
    {
        yield return Wait.Seconds(0.2f);
        GameMgr.Instance.StartPlayerGame();
        // The hero's hit points appear 0.2 + 0.8 = 1 second after Refresh, when the run is already
        // under way.
        yield return Wait.Seconds(0.8f);
        hpFollowUI.SetActive(true);
    }

    public override void Update()
    {
        // What was under way, such as the start or the wait after a throw of dice, does not end a pause.
        if (stopPanel.activeSelf) GameMgr.Instance.isPlaying = false;
        // The percentage is taken as what is still ahead: 0.75 puts the slider at 0.25. Once the
        // stage is complete the slider keeps its last value.
        if (!referee.isCompleteStage) topBarSlider.value = 1 - referee.GetCurProgressPercent();
        levelText.text = string.Format(RunAndShootEnter.Instance.floor, referee.CurRank);
        PlayerController hero = PlayerController.Instance;
        // While the hero can't be controlled the hint stays as it was. At exactly 0.1 it is still
        // off.
        if (hero.bControllable) hpHintImage.gameObject.SetActive(hero.GetHpPercent() < LowHp);
    }

    public void RefreshGoldNumber()
    {
        goldNumber.text = Common.ConvertIntToString(referee.curKillAwardGold);
        GoldCoinAnimation();
    }

    public void GoldCoinAnimation() => StartTask(GoldTween());

    // Kept: pulses may overlap, and the first one to end stops both.
    IEnumerator GoldTween()
    {
        // With gold at 0 and at 0.5 seconds the pulse goes on at 1, is set on again at 1.5 without
        // effect, and goes off at 2.
        yield return Wait.Seconds(1);
        goldTween.enabled = true;
        yield return Wait.Seconds(1);
        goldTween.enabled = false;
    }

    /// <summary>In percent.</summary>
    public void SetPlayerInfoAdd(int attackNum, int hpNum)
    {
        (attackAddText.text, hpAddText.text) = (attackNum + "% ", hpNum + "%");
        // The sum decides: 10 and 0 show both texts, 0 and 0 hide them together.
        addGo.SetActive(attackNum + hpNum > 0);
    }

    void CutHpEffect()
    {
        SoundSys.Instance.PlaySoundByType(SoundType.PlayerBeAttack);
        // The sound comes before this check, so a missing picture costs only the flash.
        if (curHpEffectSprite == null) return;
        // A copy for each hit lets quick hits overlap.
        GameObject flash = Copy(curHpEffectSprite, transform);
        flash.SetActive(true);
        hpEffectList.Add(flash);
    }

    /// <summary>
    /// Shows one text for 0.3 seconds while it shrinks and fades, then waits 0.7 more, so a caller
    /// that yields on it gets one step per second. Colour and scale are set anew at the start
    /// because the previous tween leaves the label small and faint.
    /// </summary>
    public IEnumerator WaitTween(string textStr, int _fontSize)
    {
        (countDownText.fontSize, countDownText.text, countDownText.color) = (_fontSize, textStr, Color.white);
        countDownText.transform.localScale = Vector3.one * 1.1f;
        countDownText.gameObject.SetActive(true);
        countDownText.transform.TweenScale(0.8f, 0.3f);
        countDownText.TweenAlpha(0.4f, 0.3f);
        yield return Wait.Seconds(0.3f);
        countDownText.gameObject.SetActive(false);
        yield return Wait.Seconds(0.7f);
    }

    // The fight with a boss.

    public void BossStart(bool isStart) => isBossStart = isStart;
    public void SetBossHpActive(bool _isActive) => bossBloodGo.SetActive(_isActive);
    public void SetWarningActive(bool isActive) => warningGo.SetActive(isActive);
    public void UpdateBossHP(float percent) => bossBloodImage.fillAmount = percent;

    /// <summary>
    /// Steps one and two switch the warning on and off, three and four the boss's bar.
    /// </summary>
    void AttackBossStep_One() => SetWarningActive(true);
    void AttackBossStep_Two() => SetWarningActive(false);
    void AttackBossStep_Three() => ShowBoss(true);
    void AttackBossStep_Four() => ShowBoss(false);

    /// <summary>
    /// Boss bar and floor text take turns: showing one hides the other.
    /// </summary>
    void ShowBoss(bool isOn)
    {
        SetBossHpActive(isOn);
        levelText.gameObject.SetActive(!isOn);
    }
}
