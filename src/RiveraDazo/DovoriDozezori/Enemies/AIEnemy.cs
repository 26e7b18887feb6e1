using System.Collections;
using DovoriDozezoriEnter.Pellmark.Pool;

namespace DovoriDozezoriEnter;

/// <summary>
/// An enemy: walks from wall to wall, looks, hurts whom it sees, and falls when the hero comes near. What it cannot do, its template leaves empty.
/// On things that break it only says that they can be broken.
/// </summary>
public partial class AIEnemy : Pooled_BehaviorUnit
{
    /// <summary>The middle of all who walk, above the ground.</summary>
    const float Height = 0.5f;

    /// <summary>Tables count seconds, enemies frames.</summary>
    const int FramesPerSecond = 60;

    public AiAtkHPInfo aiAtkHPInfo = new();
    public AiEnemyItemInfo aiEnemyItemInfo = new();

    /// <summary>Its place in the board's list.</summary>
    public int enemyId;
    public EnemyPropItem enemyPropItem = new();

    /// <summary>Strength at the start.</summary>
    public float allHp;
    public Animator aiAnim;
    public AnimName idleAnimName, atkAnimName = AnimName.AiAttack, atkAnimName2 = AnimName.AiAttack, walkAnimName = AnimName.AiWalk;

    /// <summary>What turns: body, eyes and muzzles.</summary>
    public Transform rotateObj;
    public MyEnemyVision myEnemyVision;
    public HealthBar enpcHealthBar;
    [NotStored] public bool dieBool;

    /// <summary>Its cone sees the hero.</summary>
    [NotStored] public bool testPlayerBool;
    public bool showVision = true;
    public List<GameObject> weaponList = new();
    public int weaponId;

    static PlayerControl hero => PlayerControl.instance;
    AiEnemyId kind => aiEnemyItemInfo.aiEnemyId;

    /// <summary>Stands where it is, and explodes at the sight of the hero.</summary>
    bool isBomber => kind == AiEnemyId.aiEnemy16;

    /// <summary>Its strength is shown at the top of the screen.</summary>
    public bool hasBossBar => kind is AiEnemyId.aiEnemy3 or AiEnemyId.boss1 or AiEnemyId.aiEnemy7 or AiEnemyId.boss2;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }

    public override void OnEnable()
    {
        if (aiAnim != null && aiEndPoint == null) aiEndPoint = Copy(ScenesInfo.instance.aiEndPoint, EnemyPool.instance.transform).transform;
    }

    public override void OnDestroy()
    {
        if (aiEndPoint != null) Destroy(aiEndPoint.gameObject);
    }

    /// <summary>After the board has filled in its row.</summary>
    public void Init(int index)
    {
        EnemyPropItem row = enemyPropItem;
        transform.position = new Vector3(transform.position.x, Height, transform.position.z);
        oldMoveDirection = -1;
        beHitBool = true;
        facing = Obstacles.QuarterTurn(transform);
        skill_5Time = jumpEndStopTime = attackTime = longRangeAttTime2 = stopBoolTime2 = throwTimeGo = moveNum = ai17AtkTime3Num2 = 0;
        skill_5Bool = poisonBool = jumpEndStop = jumpIng = attackBool = moveAttackBool = stopBool = hitAndFlyBool = ai17AtkTime2Bool = ai17AtkTime3Bool = false;
        efItem = null;
        enpcHealthBar.gameObject.SetActive(true);
        HideCone();
        StartTask(OutTime());
        (myEnemyVision.vision_angle, myEnemyVision.vision_range) = (row.vision_angle, row.vision_range);
        PlayBoss01Fire(false);
        if (atkFire2 != null) atkFire2.gameObject.SetActive(false);
        longRangeAttTime = kind == AiEnemyId.boss17 ? 1800 : Frames(row.longRangeAttTime);
        (throwTime, explodeTime) = (Frames(row.throwTime), Frames(row.explodeTime));
        (ai17AtkTime1, ai17AtkTime2, ai17AtkTime3) = (Frames(row.ai17AtkTime1), Frames(row.ai17AtkTime2), Frames(row.ai17AtkTime3));
        (moveNumAll, ai17BombNum, ai17AtkTime3Num) = (row.moveNumAll, row.ai17BombNum, row.ai17AtkTime3Num);
        (rotateSpeedOld, moveSpeedOld) = (rotateSpeed, row.moveSpeed);
        ShowGrenade(true);
        ShowWeapon(weaponId);
        RefreshAtkHp();
    }

    static int Frames(float seconds) => (int)(seconds * FramesPerSecond);

    IEnumerator OutTime()
    {
        yield return Wait.Seconds(0.05f);
        testPlayerBool = moveBoolIng = dieBool = false;
        PlayAnim(idleAnimName, false);
        Test(true, true);
    }

    protected override void OnUpdate()
    {
        if (dieBool || hero.stopBool) return;
        JumpIng();
        JumpEndStopIng();
    }

    public override void LateUpdate()
    {
        if (aiAnim == null || SDKControl.Instance.videoAdPlayingBool) return;
        enpcHealthBar.transform.rotation = Rotation.identity;
        if (dieBool || hero.stopBool) return;
        if (!testPlayerBool && !attackBool && EnemyPool.instance.aiMoveBool && !jumpIng && !hitAndFlyBool)
        {
            LongRangeAttack();
            startTimeAttackBool = false;
            MoveIng();
            if (stopBool && ++stopBoolTime2 >= stopBoolTime1) (stopBool, stopBoolTime2) = (false, 0);
            ThrowTimeIng();
            AI17Atk();
        }
        AiTest();
        Attack();
        Skill_5Volume();
        if (showVision && !hitAndFlyBool && (moveBoolIng || isBomber)) myEnemyVision.gameObject.SetActive(true);
        HitAndFly();
    }

    void HideCone() => myEnemyVision.gameObject.SetActive(false);

    /// <param name="nowPlay">From its beginning, also when it plays already.</param>
    public void PlayAnim(AnimName animName, bool nowPlay)
    {
        if (aiAnim == null) return;
        aiAnim.speed = 1;
        if (nowPlay) aiAnim.Play(animName.ToString(), 0, 0);
        else aiAnim.Play(animName.ToString());
    }

    public void ShowWeapon(int id)
    {
        for (int i = 0; i < weaponList.Count; i++) weaponList[i].SetActive(i == id);
    }

    /// <summary>How strong it is, where the template has a badge for that: single hearts up to three.</summary>
    public void RefreshAtkHp()
    {
        AiAtkHPInfo badge = aiAtkHPInfo;
        float hp = enemyPropItem.hp;
        if (badge.atkText != null) badge.atkText.text = "x" + enemyPropItem.atk;
        if (badge.hpText != null) badge.hpText.text = "x" + (int)hp;
        int showAtkHpFour = hp <= 3 ? 0 : 1;
        if (showAtkHpFour == 0)
            for (int i = 0; i < badge.hpIconList.Count; i++) badge.hpIconList[i].SetActive(i <= hp - 1);
        for (int i = 0; i < badge.showHpType.Count; i++) badge.showHpType[i].SetActive(i == showAtkHpFour);
    }
}
