using DovoriDozezoriEnter.Pellmark.Pool;

namespace DovoriDozezoriEnter;

/// <summary>An enemy; on things that break it only says that they can be broken. So far all of them stand, look, and fall at one blow.</summary>
public class AIEnemy : Pooled_BehaviorUnit
{
    public AiEnemyItemInfo aiEnemyItemInfo = new();
    public int enemyId;

    /// <summary>The hero may strike it.</summary>
    [NotStored] public bool beHitBool = true;
    [NotStored] public bool dieBool, testPlayerBool, jumpIng;
    public AnimName atkAnimName;

    /// <summary>It has hurt him already while it sees him.</summary>
    [NotStored] public bool startTimeAttackBool;
    public EnemyPropItem enemyPropItem = new();
    public float allHp;
    public MyEnemyVision myEnemyVision;
    public HealthBar enpcHealthBar;

    /// <summary>On its way from a blow to where it falls.</summary>
    [NotStored] public bool hitAndFlyBool;
    public Vector3 hitAndFlyEnd;

    /// <summary>Its strength is shown at the top of the screen.</summary>
    public bool hasBossBar => aiEnemyItemInfo.aiEnemyId is AiEnemyId.aiEnemy3 or AiEnemyId.boss1 or AiEnemyId.aiEnemy7 or AiEnemyId.boss2;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }

    protected override void OnUpdate()
    {
        if (!hitAndFlyBool) return;
        transform.position = Vector3.MoveTowards(transform.position, hitAndFlyEnd, DatasInfo.instance.hitAndFlySpeed * Clock.deltaTime);
        if (Vector3.Distance(transform.position, hitAndFlyEnd) <= 0.01f) Die();
    }

    public void Init(int index)
    {
        (myEnemyVision.vision_angle, myEnemyVision.vision_range) = (enemyPropItem.vision_angle, enemyPropItem.vision_range);
        myEnemyVision.gameObject.SetActive(true);
    }

    /// <param name="jump">A blow, which throws it along the hero's way.</param>
    public void ReduceBloodVolume(float volume, bool jump)
    {
        PlayerControl hero = PlayerControl.instance;
        enemyPropItem.hp -= volume;
        myEnemyVision.gameObject.SetActive(false);
        Vector3 own = transform.position;
        hitAndFlyEnd = hero.moveDirection <= 1 ? new Vector3(hero.endPoint.x, own.y, own.z) : new Vector3(own.x, own.y, hero.endPoint.z);
        hitAndFlyBool = true;
    }

    void Die()
    {
        hitAndFlyBool = false;
        dieBool = true;
        EfPool.instance.CreateItem(0, transform.position);
        ScenesInfo.instance.AddKillEnemy();
        CameraMove.instance.Init(5, 10);
        RunDlg.instance.vibrationAnim.Play("VibrationAnim", 0, 0);
        PlayerControl.instance.TestGameOver();
        SoundManager.instance.Play(SoundId.money_fall_2);
        Destroy(gameObject);
    }

    public void StartTimeAttack()
    {
        if (startTimeAttackBool) return;
        startTimeAttackBool = true;
        PlayerControl.instance.ReduceBloodVolume(enemyPropItem.atk);
    }

    public void Blast() { }
    public void PlayAnim(AnimName animName, bool nowPlay) { }
}
