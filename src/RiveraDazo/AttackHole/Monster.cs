namespace AttackHole;

/// <summary>The giant: drops in, walks for ten seconds, and takes all that is thrown. Dead by then, and the level is won.</summary>
public class Monster : Component
{
    /// <summary>His figure: its first child is what the weapons aim at, its fourth carries the bar of his life.</summary>
    [NotStored] public Transform _Monster;
    [NotStored] public Image _MonsterLife;
    [NotStored] public Animator _Bossanim;
    [NotStored] public float fMaxlife, fCurrentlife;

    /// <summary>He was hurt less than a second ago, and how many frames.</summary>
    [NotStored] public bool bonhurt;
    [NotStored] public float fhurtime;

    [NotStored] public Hits hits;

    /// <summary>Seconds that he has walked.</summary>
    [NotStored] public float ftime;

    /// <summary>The weapons may be used.</summary>
    [NotStored] public bool batk;

    [NotStored] public bool bossmove, bossdead;

    /// <summary>He was told to come by himself, or the result is out.</summary>
    [NotStored] public bool bnoweapon;

    /// <summary>The result was told.</summary>
    [NotStored] public bool bfinish;

    /// <summary>Frames since the judgement.</summary>
    [NotStored] public int ndelaytime;

    /// <summary>A result waits to be told.</summary>
    [NotStored] public bool bwinlose;

    /// <summary>His death was seen.</summary>
    [NotStored] public bool btemp;

    /// <summary>Kinds of weapons that are not used up.</summary>
    [NotStored] public int nweaponcount;

    /// <summary>He has come all the way, and what was left flew at him by itself.</summary>
    [NotStored] public bool isNear;

    /// <summary>Where he lands, and when he is dead.</summary>
    public ParticleSystem dust, feast;

    /// <summary>Of his life.</summary>
    public GameObject bar;

    /// <summary>In seconds, and in metres a second.</summary>
    const float WalkTime = 10, WalkSpeed = 0.1f;

    /// <summary>Who beats him in so many seconds has chosen the right weapons first.</summary>
    const float QuickTime = 5;

    /// <summary>He runs at one who has nothing left to throw.</summary>
    const float Haste = 3;

    /// <summary>Seconds that he waits for the first throw before he comes by himself.</summary>
    const float Patience = 7;

    /// <summary>Frames.</summary>
    const int HurtTime = 60, ResultTime = 60;

    /// <summary>What beating him now is worth, rounded up: the third star goes in the first seconds, the second one while he comes near.</summary>
    internal float starsLeft => isNear ? 1 : ftime < QuickTime ? 3 - ftime / QuickTime : 2 - (ftime - QuickTime) / (WalkTime - QuickTime);

    static GameManager game => GameManager.Getinstance;
    public WeaponAtk[] buttons => game.canvasmanager.AttackBtn.GetComponentsInChildren<WeaponAtk>();

    public override void Awake() => game.monster = this;

    public override void Start()
    {
        isNear = bonhurt = batk = bossmove = bossdead = bnoweapon = bfinish = bwinlose = btemp = false;
        (fhurtime, ftime, ndelaytime) = (0, 0, 0);
        _Monster = transform.GetChild(0);
        _Bossanim = _Monster.GetComponentInChildren<Animator>();
        _MonsterLife = _Monster.GetChild(3).GetChild(0).GetChild(0).GetComponent<Image>();
        transform.localPosition = new Vector3(transform.localPosition.x, 0.02f, transform.localPosition.z);
        LevelData.Levels level = LevelData.GetData();
        fMaxlife = fCurrentlife = level.nBossLife;
        nweaponcount = level.nWeaponCount;
        Log.Info("关卡武器数量： " + nweaponcount);
    }

    /// <summary>He drops in before the hole.</summary>
    public void StageChange()
    {
        Vector3 hole = game.transPlayer.localPosition, place = _Monster.localPosition;
        _Monster.localPosition = new Vector3(hole.x + place.x, place.y + 1, hole.z + place.z);
        _Monster.TweenLocalPositionAxis(1, hole.y, 1).Ease(Ease.CubicIn).OnEnd(() =>
        {
            _Monster.gameObject.SetActive(true);
            Land();
            CallLater(nameof(CanAttack), 0.5f);
        });
    }

    /// <summary>The ground shakes.</summary>
    void Land()
    {
        dust.Play();
        dust.GetComponent<SoundSource>().Play();
        game.cameraChange.transform.ShakeRotation(new Vector3(3, 0, 2), 0.5f, 20);
    }

    /// <summary>A weapon that is held already is thrown from now on.</summary>
    public void CanAttack()
    {
        batk = true;
        CallLater(nameof(LosePatience), Patience);
        foreach (WeaponAtk button in buttons)
            if (button.isHeld) button.OnAtkBtnDown();
    }

    public override void Update()
    {
        if (bwinlose && ++ndelaytime >= ResultTime) Tell();
        if (!bossmove && !bnoweapon && nweaponcount < 1)
        {
            bnoweapon = true;
            CallLater(nameof(NoWeaponGo), 3);
        }
        if (bonhurt && ++fhurtime >= HurtTime) (fhurtime, bonhurt) = (0, false);
        if (bossmove) Walk();
        if (!bossdead || btemp) return;
        btemp = true;
        CallLater(nameof(OnGameDetermind), 1);
    }

    void Tell()
    {
        (ndelaytime, bwinlose, bnoweapon, bfinish) = (0, false, true, true);
        if (bossdead) AttackHoleLevelEnter.Ins.GameSuccess();
        else AttackHoleLevelEnter.Ins.GameFail();
        // The last shots still hit, and each cuts off what sounds there.
        SoundManager.Ins.PlaySoundByLevelUp(bossdead ? SoundType.Win : SoundType.Lose, false);
    }

    void Walk()
    {
        _Bossanim.SetBool("Move", true);
        float time = Clock.deltaTime * (nweaponcount < 1 && !bossdead && !isNear ? Haste : 1);
        ftime += time;
        _Monster.localPosition += _Monster.localRotation * Vector3.forward * (WalkSpeed * time);
        if (ftime < WalkTime) return;
        ftime = 0;
        isNear = true;
        foreach (WeaponAtk button in buttons) button.AllOut();
        CallLater(nameof(OnGameDetermind), 1);
    }

    /// <summary>Nothing is left to wait for.</summary>
    public void NoWeaponGo()
    {
        if (!bfinish) bossmove = true;
    }

    /// <summary>Whoever throws nothing can't keep him standing.</summary>
    public void LosePatience()
    {
        if (!bwinlose && !bfinish && !bossdead) bossmove = true;
    }

    /// <summary>Takes so many hits of this damage off his life.</summary>
    public void MonsterLifeBar(int @int, int nmult)
    {
        if (fCurrentlife > @int * nmult) fCurrentlife -= @int * nmult;
        else
        {
            fCurrentlife = 0;
            if (!bossdead) AttackHoleEnter.Instance.Beat((int)MathF.Ceiling(starsLeft));
            bossdead = true;
        }
        if (!bonhurt)
        {
            CallLater(nameof(BossBtn), 1.25f);
            bonhurt = true;
        }
        hits.Show(@int * nmult);
        Tweens.Sequence().Wait(0.5f).Append(_MonsterLife.TweenFill(fCurrentlife / fMaxlife, 0.5f).Ease(Ease.Linear)).TiedTo(_MonsterLife);
    }

    public void BossBtn()
    {
        _Bossanim.SetBool("Hurt", true);
        CallLater(nameof(BossCtn), 0.3f);
    }

    public void BossCtn() => _Bossanim.SetBool("Hurt", false);

    /// <summary>The fight is over, and its end is played before it is told.</summary>
    public void OnGameDetermind()
    {
        // The last throw can kill him just when his way ends, and both ask for the judgement.
        if (bwinlose || bfinish) return;
        game.canvasmanager.HideWeapon();
        bossmove = false;
        bar.SetActive(false);
        if (bossdead)
        {
            _Bossanim.SetBool("Dead", true);
            feast.Play();
            if (AttackHoleEnter.Instance.stars == 3) game.canvasmanager.Praise();
            _Monster.TweenLocalPositionAxis(1, 0.01f - transform.localPosition.y, 0.15f);
        }
        else
        {
            AttackHoleEnter.Instance.Show(1 - fCurrentlife / fMaxlife);
            _Bossanim.SetBool("Attack", true);
            CallLater(nameof(CameraDown), 0.5f);
        }
        bwinlose = true;
    }

    /// <summary>The one who looks falls over.</summary>
    public void CameraDown() => game.cameraChange.ChangeCameraFailed();
}
