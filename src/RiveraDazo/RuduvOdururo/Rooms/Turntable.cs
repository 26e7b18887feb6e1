namespace RuduvOdururoEnter;

/// <summary>The lucky wheel: twelve prizes, and chests after 5, 10 and 20 counted spins. (Names of its fields are fixed.)</summary>
public partial class Turntable : ChestRow
{
    const int Sectors = 12, Round = 20;

    public static Turntable Instance;

    /// <summary>A chest follows this spin, so the counters stay.</summary>
    public bool isTwo;

    /// <summary>How many spins count, of <see cref="Round"/>.</summary>
    public Image tableSlider;
    public Label tableText;
    public ClipPlayer anim;

    /// <summary>Seconds of free turning; then it slows down to its sector.</summary>
    public float continuousTime = 2;
    public float _time;
    public Transform turnInfo;

    /// <summary>Degrees in a second.</summary>
    public int turnSpeed = 1500;
    public int index, num0;

    /// <summary>The chance of each sector, out of the sum of all.</summary>
    public List<int> pro = new();
    public bool turnBool;
    public float endAngle;
    public int allNum;
    public List<Label> qiangLvTextList = new();
    public List<Image> qiangIconList = new();

    /// <summary>Ranks of the guns on the wheel.</summary>
    public int num2, num3, num4;

    /// <summary>A model for each skin.</summary>
    public List<Animator> animators = new();
    public Button adBtn;
    public GameObject freeBtn;

    /// <summary>From the press to the prize.</summary>
    bool isSpinning;

    protected override int count => data.tableNum;
    protected override int round => Round;
    protected override Button next => adBtn;

    public override void Awake() => Instance = this;

    public override void OnEnable()
    {
        isTwo = false;
        data.BeginDay();
        Ref();
        SetNum();
        FreshGot();
        if (TopDlg._instance != null && TopDlg._instance.gameObject.activeInHierarchy) TopDlg._instance.Hide();
        MainLayer home = MainLayer._instance;
        home._dressModel.SetActive(true);
        animators = home.animators;
        home.ShowModel(data.skinID);
        int[] ranks = [num2 = Rank(2), num3 = Rank(3), num4 = Rank(4)];
        for (int i = 0; i < qiangLvTextList.Count; i++)
        {
            int rank = ranks[i % ranks.Length];
            qiangLvTextList[i].text = string.Format(texts.gunRankText, rank);
            qiangIconList[i].sprite = GunItem.Picture(rank);
        }
        allNum = pro.Sum();
        adBtn.interactable = !isSpinning;
        freeBtn.SetActive(!data.freeBtnBool);
        adBtn.gameObject.SetActive(data.freeBtnBool);
    }

    public override void OnDisable()
    {
        if (MainLayer._instance != null && MainLayer._instance._dressModel != null) MainLayer._instance._dressModel.SetActive(false);
        if (UIManager.Instance != null) UIManager.Instance.ShowDlg<TopDlg>(null);
    }

    static int Rank(int below) => Math.Max(1, data.curMaxTankLevel - below);

    public void SetNum()
    {
        tableText.text = string.Format(texts.spinsText, data.tableNum);
        tableSlider.fillAmount = data.tableNum / (float)Round;
    }

    /// <summary>After the last chest a new round begins, worth twice as much.</summary>
    public override void FreshGot()
    {
        if (data.tableNum >= Round)
        {
            data.tableNum = 0;
            data.Multiple++;
        }
        base.FreshGot();
    }

    public void BtnClick(object button)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        switch (((GameObject)button).name)
        {
            case "AdBtn":
                Disarm();
                SDKControl.Instance.ShowAd(AdType.VIDEO, "------", isSeen =>
                {
                    if (isSeen) Count();
                    // Kept: without a film it turns as well, but the spin does not count.
                    RandomIndex();
                });
                break;
            case "FreeBtn":
                Count();
                Disarm();
                data.freeBtnBool = true;
                freeBtn.SetActive(false);
                adBtn.gameObject.SetActive(true);
                RandomIndex();
                break;
        }
    }

    void Count()
    {
        data.tableNum++;
        SetNum();
    }

    void Disarm()
    {
        isTwo = adBtn.interactable = false;
        isSpinning = true;
        foreach (Animator model in animators) MainLayer.Move(model, "zhuanpan");
    }

    /// <summary>Draws the sector, and lets the wheel go.</summary>
    public void RandomIndex()
    {
        num0 = Chance.Range(0, allNum);
        int sum = 0;
        for (index = 0; index < Sectors - 1; index++)
            if (num0 < (sum += pro[index])) break;
        turnBool = true;
        _time = Clock.time + continuousTime;
        endAngle = 720 - 30 * index;
    }

    public override void Update()
    {
        if (turnBool) TurnIng();
    }

    void TurnIng()
    {
        if (Clock.time < _time)
        {
            turnInfo.Rotate(new Vector3(0, 0, Clock.deltaTime * turnSpeed));
            return;
        }
        turnBool = false;
        // Who turns to another page meanwhile gets his prize there.
        turnInfo.TweenLocalRotation(new Vector3(0, 0, endAngle + 360), 3, Turning.AllTurns).OnEnd(() => UIManager.Instance.StartTask(RewardInfo()));
    }

    public void Leave() => Hide(null);

    public void Hide(Action ac)
    {
        anim.Play("TurntableOut");
        StartTask(UIManager.Instance.AnimListener(anim, "TurntableOut", () =>
        {
            ac?.Invoke();
            gameObject.SetActive(false);
        }));
    }
}
