namespace AttackHole;

/// <summary>The score on its way to the giant's life: a full bar is a beaten giant.</summary>
public class LevelProgress : Component
{
    /// <summary>The bar, the level's number, and the mark that slides along with the score.</summary>
    [NotStored] public Transform Progressbar, Levelcount, transPoint;

    /// <summary>Says that the bar is full.</summary>
    public GameObject enough;

    /// <summary>The giant's, at the end of the bar.</summary>
    public Transform face;

    /// <summary>The score that beats him.</summary>
    public RichLabel need;

    /// <summary>Of a full bar.</summary>
    static readonly Color green = new(0.27f, 0.76f, 0.4f);

    /// <summary>Where the mark stands at first.</summary>
    [NotStored] public Vector3 tempoint;
    [NotStored] public Image imgProgress;
    [NotStored] public float fBosslife, fcurlife;

    static GameManager game => GameManager.Getinstance;

    public override void Awake()
    {
        game.levelProgress = this;
        (Progressbar, transPoint, Levelcount) = (transform.GetChild(0).GetChild(0), transform.GetChild(1), transform.GetChild(2));
        imgProgress = Progressbar.GetComponent<Image>();
    }

    public override void Start()
    {
        imgProgress.fillAmount = 0;
        tempoint = transPoint.localPosition;
        LevelData.Levels level = LevelData.GetData();
        fBosslife = level.nBossLife;
        need.text = level.nBossLife.ToString();
        Levelcount.GetChild(0).GetComponent<Label>().text = " " + level.nLevelID + " ";
    }

    public override void Update()
    {
        if (!game.playerMove.StartMove) return;
        fcurlife = game.getScore.fprogress;
        float share = MathF.Min(1, fcurlife / fBosslife);
        imgProgress.fillAmount = share;
        transPoint.localPosition = new Vector3(tempoint.x + MathF.Abs(tempoint.x) * share * 2, tempoint.y, tempoint.z);
        transPoint.GetChild(0).GetComponent<Label>().text = " " + fcurlife + " ";
        if (share >= 1 && !enough.activeSelf) ShowEnough();
    }

    void ShowEnough()
    {
        imgProgress.color = green;
        face.PunchRotation(new Vector3(0, 0, 25), 1);
        enough.SetActive(true);
        enough.transform.localScale = Vector3.zero;
        Tweens.Sequence().Append(enough.transform.TweenScale(1, 0.4f).Ease(Ease.BackOut)).Wait(1.6f).Append(enough.transform.TweenScale(0, 0.2f)).TiedTo(enough);
        SoundManager.Ins.PlaySoundByLevelUp(SoundType.powerUP, false);
    }

    public void CloseView() => gameObject.SetActive(false);
}
