namespace WanMeiSheJi;

/// <summary>Whoever fights on the board: the player's archer, other archers, and guards, who only hold up a shield.</summary>
public class Player : Component
{
    /// <summary>The number by which the level's table knows him; 0 is the player's.</summary>
    [NotStored] public int xuhao;

    /// <summary>Degrees that he turns for one degree of a drag.</summary>
    [NotStored] public float roatespeed = 1;

    /// <summary>Where he looked when the drag began, in degrees.</summary>
    [NotStored] public float starRnum;
    public bool isplayer;
    public List<ZhuScr> zhuacrarr = new();

    /// <summary>A guard; his chief, too.</summary>
    [NotStored] public bool isjinzhan, jinzhanbos;

    /// <summary>His shield, up only while arrows fly.</summary>
    public GameObject jinzhanbox;

    /// <summary>The same shield while it rests on the ground.</summary>
    public GameObject resting;
    [NotStored] public bool isdie;

    /// <summary>His lines are hidden.</summary>
    [NotStored] public bool hideguang;
    public Animator isani;

    /// <summary>Stars fly when he is hit.</summary>
    public ParticleSystem stars;

    /// <summary>One for each line.</summary>
    [NotStored] public List<JianTouMove> jiantou = new();

    static GameManager judge => GameManager.Getinstance;

    public override void Awake() => isjinzhan = gameObject.CompareTag("tag26");

    public void Init(int num, bool isBoss)
    {
        (xuhao, jinzhanbos) = (num, isBoss);
        FaceStart();
        starRnum = transform.eulerAngles.y;
        RotatePlay(0);
        if (isani != null)
        {
            if (!isplayer) Log.Info("這是ai播放戰力動畫");
            isani.Play("stand");
        }
        HideZhankai();
        if (isjinzhan) return;
        WanMeiSheJiLevelEnter panel = judge.leveinter;
        foreach (ZhuScr _ in zhuacrarr)
        {
            GameObject arrow = Copy(isplayer ? panel.jiantoumo : panel.jiantoumoai, transform.parent);
            arrow.SetActive(false);
            jiantou.Add(arrow.AddComponent<JianTouMove>());
        }
    }

    void FaceStart()
    {
        if (LevelData.dataList.Count < judge.leveNum)
        {
            Log.Error("人工错误-----配置数据不够--------------：" + judge.leveNum);
            Log.Error("人工错误-----配置数据不够--------------：" + LevelData.dataList.Count);
            return;
        }
        Levels level = LevelData.dataList[judge.leveNum - 1];
        if (xuhao != 0) roatespeed = level.rtatespeed;
        if (xuhao >= level.dingjiaodu.Count)
        {
            Log.Error("人工错误-----角色上填的序号不对--------------：" + xuhao);
            Log.Error("人工错误-----角色上填的序号不对--------------：" + level.dingjiaodu.Count);
        }
        else if (isjinzhan) Log.Info("这个是近战角色");
        else Face(level.dingjiaodu[xuhao]);
    }

    void Face(float yaw)
    {
        Vector3 now = transform.eulerAngles;
        transform.eulerAngles = new Vector3(now.x, yaw, now.z);
    }

    public void StartRotate()
    {
        if (!isdie && !isjinzhan) starRnum = transform.eulerAngles.y;
    }

    public void RotatePlay(float num)
    {
        if (!isdie && !isjinzhan) Face(roatespeed * num + starRnum);
    }

    public override void Update()
    {
        if (isjinzhan || hideguang) return;
        foreach (ZhuScr line in zhuacrarr) line.SheChu();
    }

    public void SheJi()
    {
        if (isdie) return;
        if (isani != null) isani.Play("attack", 0, 0);
        if (isjinzhan) return;
        SoundManager.Ins.PlaySoundByType((int)SoundType.sheji, false, gameObject, 1);
        foreach (ZhuScr line in zhuacrarr) line.SheJi();
        foreach ((int i, ZhuScr line) in zhuacrarr.Index())
        {
            jiantou[i].transform.position = line.transform.position;
            jiantou[i].gameObject.SetActive(true);
            jiantou[i].OnStarMove(line.MingZhong(), line.vecarr, isplayer);
        }
    }

    public void Beattack()
    {
        if (isdie) return;
        if (isani != null) isani.Play("die");
        isdie = true;
        stars.Play();
        TurnToRoom();
        CallLater(nameof(DeadPanduan), 0.1f);
        if (isplayer) Eventinterface.isplayno = true;
        SoundType cry = isplayer ? SoundType.playerdie
            : isjinzhan ? jinzhanbos ? SoundType.jinzhanboss : SoundType.jinzhan
            : zhuacrarr.Count == 1 ? SoundType.yuancheng : SoundType.yuanchengboss;
        SoundManager.Ins.PlaySoundByType((int)cry, false, gameObject, 1);
        GetComponent<Collider>().enabled = false;
        HideZhu();
        HideZhankai();
    }

    /// <summary>Who falls, falls on his back: not into a wall, if there is a better way.</summary>
    void TurnToRoom()
    {
        const float needed = 1.6f;
        float Room(float turn) =>
            Physics.Raycast(transform.position + Vector3.up * 0.5f, Rotation.Euler(0, turn, 0) * -transform.forward, out RayHit wall) ? MathF.Min(wall.distance, needed) : needed;
        // Of equal ways the first: he turns as little as he can.
        Face(transform.eulerAngles.y + new[] { 0f, 45, -45, 90, -90, 135, -135, 180 }.MaxBy(Room));
    }

    public void DeadPanduan() => Eventinterface._instance.Pandun();

    public void HideZhu()
    {
        hideguang = true;
        foreach (ZhuScr line in zhuacrarr) line.HideZhu();
    }

    public void ShowZhu()
    {
        if (isdie) return;
        hideguang = false;
        foreach (ZhuScr line in zhuacrarr) line.ShowZhu();
    }

    public void Zhankai()
    {
        if (!isjinzhan || isdie) return;
        jinzhanbox.SetActive(true);
        resting.SetActive(false);
    }

    public void HideZhankai()
    {
        if (!isjinzhan) return;
        jinzhanbox.SetActive(false);
        resting.SetActive(!isdie);
    }
}
