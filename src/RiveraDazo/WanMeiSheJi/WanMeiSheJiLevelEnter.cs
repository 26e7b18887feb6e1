namespace WanMeiSheJi;

/// <summary>On the game's root: has the templates of all that stands on a board, and passes results on.</summary>
public class WanMeiSheJiLevelEnter : Component
{
    /// <summary>Back, and begin anew.</summary>
    public Button fanhuibtn, chongzhibtn;
    [NotStored] public List<int> leveguanla = new();
    public Label levetex;
    [NotStored] public Dictionary<string, Action> zidian;

    /// <summary>The player's archer, a hostage, an archer, one with several bows, a guard with a shield, and their chief.</summary>
    public GameObject playermo, renzhimo, jianshoumo, dajianshoumo, jinzhanmo, jinzhanbossmo;

    /// <summary>The player's arrow, a crossbow that sleeps, a box that bursts, and everybody else's arrow.</summary>
    public GameObject jiantoumo, xianjingmo, bombBoxmo, jiantoumoai;
    public SoundSource yudio;

    /// <summary>Thrown for a win.</summary>
    public ParticleSystem feast;

    /// <summary>Says how to play, until the level ends.</summary>
    public GameObject tip;

    static GameManager judge => GameManager.Getinstance;

    public override void Awake()
    {
        Persist(gameObject);
        judge.leveinter = this;
    }

    public override void Start()
    {
        judge.StarGame();
        fanhuibtn.onClick.AddListener(Fanhui);
        chongzhibtn.onClick.AddListener(Chongzhi);
    }

    public void Init(int level, Dictionary<string, Action> actions, GameObject template)
    {
        yudio.volume = WanMeiSheJiEnter.bgmVolume;
        zidian = actions;
        levetex.text = judge.leveNum.ToString(System.Globalization.CultureInfo.InvariantCulture);
        Copy(template, transform);
    }

    public void Fanhui()
    {
        if (!judge.gametype) return;
        SoundManager.Ins.PlaySoundByType((int)SoundType.Btn, false, null, 1);
        Log.Info("点击了返回：");
        zidian["Close"]();
    }

    public void Chongzhi()
    {
        if (!judge.gametype) return;
        SoundManager.Ins.PlaySoundByType((int)SoundType.Btn, false, null, 1);
        zidian["Reset"]();
    }

    public void Failover()
    {
        tip.SetActive(false);
        Log.Info("游戏失败：");
        zidian["Fail"]();
    }

    public void Winover()
    {
        tip.SetActive(false);
        feast.Play();
        Log.Info("游戏胜利：");
        zidian["Finish"]();
    }

    public void CloseLeve() => DestroyNow(gameObject);
}
