using System.Collections;

namespace RunAndShootEnter;

/// <summary>Stands in the hero's way until he has struck it down. It lies on his ray, with its collider on the same object.</summary>
public class Monster : Component
{
    /// <summary>How a corpse flies.</summary>
    [Serializable]
    public class MonsterAttackFly
    {
        public Vector3 BounceSpeed = new(0, 5, 10);
        public float BounceGravity = 30, BounceMaxPeriod = 1, CorpseTime = 0.5f;
    }

    /// <summary>Farther ahead than this nobody reads a bar.</summary>
    const float BarReach = 100;

    /// <summary>In its table.</summary>
    public int Index;
    public ClipPlayer anim;

    /// <summary>Follows each clip that <see cref="CrossFadeAnimation"/> starts.</summary>
    public Clip attackEndClip;
    public Clip beAttackClip, dieAnimationClip;
    public MonsterBodyType monsterBodyType = MonsterBodyType.Normal;
    protected MonsterInfo _monsterInfo;
    public Transform hitEffectTransform;
    public int hp = 3;
    public bool isDie;
    public SoundClip dieClip;
    public Transform DieEffectTransform;

    /// <summary>To the right, to the left, or over the horizon.</summary>
    public MonsterAttackFly[] beAttackFly =
    [
        new() { BounceSpeed = new(11, 15, 30), BounceGravity = 26, BounceMaxPeriod = 1.1f, CorpseTime = 0.1f },
        new() { BounceSpeed = new(-11, 15, 30), BounceGravity = 26, BounceMaxPeriod = 1.1f, CorpseTime = 0.1f },
        new() { BounceSpeed = new(3, 24, 34), BounceGravity = 26, BounceMaxPeriod = 1.3f, CorpseTime = 0.1f },
    ];

    /// <summary>Its corpse sails off the road; others sink.</summary>
    public bool isPlayAttackFly = true;
    public float downSpeed = 5, downTimes = 3;

    /// <summary>Where the numbers rise.</summary>
    public Transform textTransform;

    /// <summary>Its bar: the template, its place, and the one that is shown.</summary>
    public GameObject hpGo;
    public Transform hpPos;
    protected GameObject hpMode;
    public int totalHP;

    /// <summary>Hears once whether a strike killed.</summary>
    Action<bool> RevertPlayerStatueAction;

    /// <summary>What a blow takes from the hero.</summary>
    public int attackPow;

    /// <summary>Who announces blows begins none before this moment.</summary>
    public float attackCd;
    public GameObject dieEffectGo;

    protected static PlayerController hero => PlayerController.Instance;

    /// <summary>So far it stands before the hero; less than nothing once he has passed.</summary>
    protected float ahead => transform.position.z - hero.mTrans.position.z;
    protected float away => Math.Abs(ahead);

    protected bool isActive => GameMgr.Instance.isPlaying && !isDie && hero != null;

    public override void OnEnable()
    {
        InitData();
        ActionMgr.Instance.OnUpdateMonsterHpAction += SetHp;
    }

    public override void OnDisable() => ActionMgr.Instance.OnUpdateMonsterHpAction -= SetHp;

    public virtual void InitData()
    {
        _monsterInfo = Launch.Instance.ScriptableObjectAssetsCtr.monsterConfig.GetInfo(Index);
        SetHp();
        CreateHPGameObject();
    }

    public override void Start() { }

    public void SetHp()
    {
        int level = Launch.Instance.index - 1;
        hp = totalHP = (int)(_monsterInfo.hp * Launch.Instance.levelBloodDiffList[level]);
        attackPow = (int)(_monsterInfo.attack * Launch.Instance.levelAttackDiffList[level]);
        if (hpMode != null) hpMode.GetComponent<MonsterHP>().UpdateMonsterHP(1);
    }

    public void CreateHPGameObject()
    {
        if (hpMode != null || hpGo == null) return;
        hpMode = Copy(hpGo, transform);
        hpMode.transform.position = hpPos.position;
        hpMode.transform.localEulerAngles = Vector3.zero;
    }

    public override void Update()
    {
        if (hpMode == null) return;
        if (Camera.main != null) hpMode.transform.rotation = Camera.main.transform.rotation;
        // Kept: the first kind always shows its bar.
        if (hero != null && Index != 1) hpMode.SetActive(ahead < BarReach);
    }

    /// <summary>A pause holds a blow that is under way, so the next one has to wait as long.</summary>
    public override void LateUpdate()
    {
        if (!GameMgr.Instance.isPlaying) attackCd += Clock.deltaTime;
    }

    public virtual void CutHp(int cutNum, GameObject hitEffect, GameObject dieEffect)
    {
        hp -= cutNum;
        if (hitEffect != null) SceneGen.Drop(hitEffect, hitEffectTransform.position, Rotation.identity);
        if (textTransform == null) textTransform = transform;
        ShowDynamicTextMgr.Instance.ShowCutHp(cutNum, textTransform);
        if (isDie) return;
        if (hpMode != null) hpMode.GetComponent<MonsterHP>().UpdateMonsterHP((float)hp / totalHP);
        // The dice box fills the hit points of all, its own too.
        bool isLast = hp < 1;
        if (isLast)
        {
            Die(dieEffect, null, 0);
            VibrateSys.Instance.PlayVibrate();
        }
        Action<bool> told = RevertPlayerStatueAction;
        RevertPlayerStatueAction = null;
        told?.Invoke(isLast);
    }

    /// <summary>A strike of the hero.</summary>
    /// <param name="cb">Hears whether it was the last one.</param>
    public void BeAttack(int cutNumber, int soundId, Action<bool> cb)
    {
        RevertPlayerStatueAction = cb;
        CutHp(cutNumber, SceneGen.Instance.monsterBeAttackEffect, dieEffectGo);
        CameraBehavior.Instance.VibrateCamera(1, 0.3f);
        PlaySound(soundId);
    }

    public void PlaySound(int indexId)
    {
        if (indexId is >= 1 and <= 4) SoundSys.Instance.PlaySoundByType(SoundType.Hit_01 + indexId - 1);
    }

    // Kept: fade and stop are always the same.
    public void CrossFadeAnimation(string animName, int Fade = 1, int StopAll = 1)
    {
        anim.CrossFade(animName, 0.2f);
        anim.Queue(attackEndClip.name, 0.1f);
    }

    protected void PlayHit()
    {
        if (beAttackClip != null && !isDie) CrossFadeAnimation(beAttackClip.name);
    }

    /// <summary>A blow has landed.</summary>
    protected void HurtHero()
    {
        if (isActive) hero.CutHp(attackPow);
    }

    public virtual void Die(GameObject dieEffect, Action cb, float waitTimer)
    {
        if (isDie) return;
        hero.StartKillMonsterEvent();
        SceneControl.Instance.AddKillNum((int)monsterBodyType, Index);
        isDie = true;
        if (dieEffect != null) SceneGen.Drop(dieEffect, DieEffectTransform.position, Rotation.identity);
        if (dieClip != null) SoundSys.Instance.PlaySound(dieClip);
        // On its way out it must not hide the next one from him.
        foreach (Collider one in GetComponents<Collider>()) one.enabled = false;
        StopTasks();
        StartTask(Bounce(cb));
        if (hpMode != null) Destroy(hpMode);
        hpMode = null;
    }

    public IEnumerator Bounce(Action cb)
    {
        if (anim != null) anim.CrossFade(dieAnimationClip.name, 0.1f);
        if (isPlayAttackFly)
        {
            MonsterAttackFly flight = ChooseFlight(Chance.Range(0, 100));
            Vector3 speed = flight.BounceSpeed;
            for (float t = 0; t < flight.BounceMaxPeriod; t += Clock.deltaTime)
            {
                speed.y -= flight.BounceGravity * Clock.deltaTime;
                transform.position += speed * Clock.deltaTime;
                yield return null;
            }
            yield return Wait.Seconds(flight.CorpseTime);
        }
        else
        {
            float lying = dieAnimationClip.length;
            yield return Wait.Seconds(lying);
            for (float t = 0; t < downTimes - lying; t += Clock.deltaTime)
            {
                anim.transform.position += Vector3.down * (downSpeed * Clock.deltaTime);
                yield return null;
            }
        }
        Destroy(gameObject);
        cb?.Invoke();
    }

    /// <param name="chance">0 to 99; each flight gets its share of them.</param>
    public MonsterAttackFly ChooseFlight(int chance)
    {
        for (int i = 0; i < beAttackFly.Length; i++)
            if (100 * (i + 1) / beAttackFly.Length >= chance) return beAttackFly[i];
        return beAttackFly[0];
    }

    /// <summary>(The name is fixed.)</summary>
    public void DestorySelf() => Destroy(gameObject);

    public override void OnTriggerEnter(Collider other) { }
    public override void OnTriggerStay(Collider other) { }

    /// <summary>Shows an effect, where a template has one.</summary>
    protected static void Show(GameObject effect, Transform at)
    {
        if (effect != null) SceneGen.Drop(effect, at.position, at.rotation);
    }
}
