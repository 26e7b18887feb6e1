using RiveraDazo.Kits;

namespace WeaponStormEnter;

/// <summary>Over the battle, from the first sight of the level to its end. All of it takes the finger.</summary>
public class BattleWindow : BaseWindowWrapper<BattleWindow>
{
    public Label txtCurLevel;

    /// <summary>The hint of the first level.</summary>
    public GameObject guideRoot;

    /// <summary>The boss's bar.</summary>
    public GameObject HPRoot;

    public Rectangle HPRT;
    public Image imgHP;

    /// <summary>A red edge around the picture.</summary>
    public Animator danger;

    public Button btnBack;

    /// <summary>Begins anew by its own <see cref="RiveraDazo.Kits.AgainButton"/>.</summary>
    public Button btnReplay;

    /// <summary>Asked for before the window wakes for the first time, too.</summary>
    protected override void InitCtrl()
    {
        txtCurLevel = Util.GetChildControl<Label>(gameObject, "Root/Top/Levelbg/Text");
        guideRoot = transform.Find("Root/GuideRoot").gameObject;
        HPRT = Util.GetChildControl<Rectangle>(gameObject, "Root/HPRoot");
        HPRoot = HPRT.gameObject;
        imgHP = Util.GetChildControl<Image>(HPRoot, "imgHP");
        danger = Util.GetChildControl<Animator>(gameObject, "Root/danger");
        btnBack = Util.GetChildControl<Button>(gameObject, "Root/Bottom/Btn_back");
        btnReplay = Util.GetChildControl<Button>(gameObject, "Root/Bottom/Btn_replay");
    }

    protected override void OnOpen()
    {
        int level = LevelMgr.Instance.m_log_level;
        txtCurLevel.text = "Level " + level.ToString("D2");
        Util.SetActiveExten(guideRoot, level == 1);
        HPRoot.SetActive(false);
    }

    // Nobody gives up what is over.
    public override void Update() => btnBack.gameObject.SetActive(!AgainButton.isOver);

    protected override void InitMsg()
    {
        if (btnBack == null) InitCtrl();
        Listen(true);
        btnBack.onClick.AddListener(OnBtnBackClick);
    }

    protected override void ClearMsg()
    {
        Listen(false);
        btnBack.onClick.RemoveListener(OnBtnBackClick);
    }

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.Replay, OnReplay), (SendType.ShowGuideRoot, OnShowGuideRoot), (SendType.ShowBossHP, OnShowBossHP), (SendType.BossHPChange, OnBossHPChange));

    /// <summary>A hunter is close.</summary>
    public void Warn() => danger.Play("HittedEffect", 0, 0);

    /// <summary>Whoever has already won only cuts the feast short.</summary>
    void OnBtnBackClick()
    {
        if (WeaponStormEnter.Instance.isWon) WeaponStormEnter.Instance.Finish();
        else WeaponStormEnter.Instance.Fail();
    }

    void OnReplay(object[] _) => HPRoot.SetActive(false);
    void OnShowGuideRoot(object[] args) => Util.SetActiveExten(guideRoot, (bool)args[0]);

    void OnShowBossHP(object[] args)
    {
        bool shows = (bool)args[0];
        if (shows && EnemyMgr.Instance.BossItem is { } boss) imgHP.fillAmount = boss.GetBossBlood();
        HPRoot.SetActive(shows);
    }

    void OnBossHPChange(object[] args) => imgHP.fillAmount = (float)args[0];
}
