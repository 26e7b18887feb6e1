using System.Collections;

namespace DovoriDozezoriEnter;

/// <summary>What it does to a hero in sight, and the volleys of those who need not see him.</summary>
public partial class AIEnemy
{
    /// <summary>Frames after an attack in which nothing else began.</summary>
    const int StallFrames = 120;

    /// <summary>From first sight until an attack finds nobody.</summary>
    [NotStored] public bool attackBool;

    /// <summary>It throws while it walks.</summary>
    [NotStored] public bool moveAttackBool;

    /// <summary>It has hurt him once since it saw him.</summary>
    [NotStored] public bool startTimeAttackBool;
    int attackTime, atTestTime;
    bool atTestBool;

    /// <summary>Muzzle, second hand, and where it aims.</summary>
    public Transform bulletPoint, bulletPoint2, bulletEndPoint;

    /// <summary>In its hand.</summary>
    public GameObject grenade;
    public ParticleSystem boss01Fire, atkFire2;

    /// <summary>Frames, as all times here.</summary>
    int longRangeAttTime, longRangeAttTime2, throwTime, throwTimeGo;
    public int explodeTime;

    /// <summary>Stands still after a volley, for so long.</summary>
    [NotStored] public bool stopBool;
    public int stopBoolTime1 = 150;
    int stopBoolTime2;

    // The boss who throws bombs and charges: when he throws once, charges, and throws several times.
    int ai17AtkTime1, ai17AtkTime2, ai17AtkTime3;
    List<Vector3> ai17AtkV3 = new();

    /// <summary>He charges; so many ways so far, and at most.</summary>
    bool ai17AtkTime2Bool;
    int moveNum, moveNumAll = 2;
    float moveSpeedOld = 1.5f;
    int ai17BombNum = 2;

    /// <summary>Volleys follow each other.</summary>
    bool ai17AtkTime3Bool;
    int ai17AtkTime3Num = 2, ai17AtkTime3Num2;

    /// <summary>Its cone has found him.</summary>
    public void StartTimeAttack()
    {
        if (startTimeAttackBool || jumpEndStop) return;
        attackTime = 0;
        PlayAnim(idleAnimName, false);
        attackBool = startTimeAttackBool = true;
        PlayerReduceBloodVolume();
    }

    public void PlayerReduceBloodVolume()
    {
        if (!jumpEndStop) hero.ReduceBloodVolume(enemyPropItem.atk);
    }

    public void Boss2Atk(float atk) => hero.ReduceBloodVolume(atk);

    /// <summary>The bomber's end, and the hero's.</summary>
    public void Blast()
    {
        dieBool = true;
        // First: the last one who falls decides the win, and nothing hurts him after that.
        EfPool.instance.CreateItem(22, transform.position);
        SoundManager.instance.Play(SoundId.bomb);
        ScenesInfo.instance.AddKillEnemy();
        Destroy(gameObject);
    }

    void Attack()
    {
        if (!attackBool || jumpEndStop) return;
        atTestTime = 0;
        if (++attackTime < enemyPropItem.attackSpeed) return;
        attackTime = 0;
        if (!testPlayerBool)
        {
            attackBool = false;
            return;
        }
        tweener?.Stop();
        atTestBool = true;
        if (kind == AiEnemyId.aiEnemy3) AiBulletPool.instance.explosionPos = Ahead(bulletPoint2, 0.6f);
        PlayAnim(kind switch { AiEnemyId.boss1 => AnimName.Boss1AttackFront, AiEnemyId.aiEnemy3 => AnimName.AIGrenade2, _ => atkAnimName }, true);
    }

    /// <summary>As a grenade is thrown: from the body over the hand, and up.</summary>
    Vector3 Ahead(Transform hand, float up) => new(hand.position.x - transform.position.x, up, hand.position.z - transform.position.z);

    /// <summary>Whoever was left standing by an attack goes on.</summary>
    void AiTest()
    {
        if (moveBoolIng || attackBool || !atTestBool || ++atTestTime < StallFrames) return;
        Log.Info("检测...");
        atTestBool = false;
        Test(false, false);
    }

    void ThrowTimeIng()
    {
        if (throwTime == 0 || !moveBoolIng || ++throwTimeGo < throwTime) return;
        AiBulletPool.instance.explosionPos = Ahead(bulletPoint, 0.4f);
        throwTimeGo = 0;
        moveAttackBool = true;
        PlayAnim(AnimName.AIGrenade, false);
    }

    /// <summary>The boss with missiles: he stops, turns to the hero and fires.</summary>
    void LongRangeAttack()
    {
        if (kind != AiEnemyId.boss1 || !moveBoolIng || longRangeAttTime < 1 || jumpEndStop || hero.gameOver || ++longRangeAttTime2 < longRangeAttTime) return;
        longRangeAttTime2 = 0;
        StandStill();
        TurnAndPlay(hero.moveObj.transform.position, atkAnimName);
    }

    void StandStill()
    {
        moveBoolIng = false;
        stopBool = true;
    }

    void TurnAndPlay(Vector3 point, AnimName animName)
    {
        tweener?.Stop();
        tweener = rotateObj.TweenLookAt(new Vector3(point.x, rotateObj.position.y, point.z), 0.3f).OnEnd(() => PlayAnim(animName, true));
    }

    public void CreateBullet(int index)
    {
        if (bulletPoint != null) AiBulletPool.instance.CreateBullet(index, bulletPoint.gameObject, bulletEndPoint.position, enemyPropItem.atk, null, 10, 0, false);
    }

    /// <param name="num">Missiles; bombs fall on all points that were chosen for them.</param>
    public void RandomCreateBullet(int num)
    {
        if (kind == AiEnemyId.boss1)
        {
            PlayBoss01Fire(true);
            Vector3 goal = hero.moveObj.transform.position;
            for (int i = 0; i < num; i++)
            {
                SoundManager.instance.Play(SoundId.bomb_launch);
                Launch(2, i == 0 ? goal : goal + new Vector3(Chance.Range(-0.7f, 0.7f), 0, Chance.Range(-0.7f, 0.7f)));
            }
        }
        else if (kind == AiEnemyId.boss17)
            foreach (Vector3 point in ai17AtkV3)
            {
                GameObject mark = EfPool.instance.CreateItem(23, point);
                Launch(5, point).GetComponent<Parabola>().mark = mark;
            }
    }

    GameObject Launch(int bullet, Vector3 goal) => AiBulletPool.instance.CreateBullet(bullet, bulletPoint.gameObject, goal, enemyPropItem.atk, null, Chance.Range(7f, 12f), 0, false);

    /// <summary>After a volley: the next one, or back to its way.</summary>
    public void PlayTweener()
    {
        if (ai17AtkTime3Bool) AI17AtkIng();
        else TurnToWay(0.5f);
    }

    void AI17Atk()
    {
        if (kind != AiEnemyId.boss17 || !moveBoolIng || longRangeAttTime < 1 || jumpEndStop || hero.gameOver) return;
        longRangeAttTime2++;
        if (longRangeAttTime2 == ai17AtkTime1 || longRangeAttTime2 == ai17AtkTime3)
        {
            if (longRangeAttTime2 == ai17AtkTime1) ai17AtkTime3Bool = false;
            StandStill();
            AI17AtkIng();
        }
        if (longRangeAttTime2 != ai17AtkTime2) return;
        StandStill();
        StartTask(Charge());
    }

    IEnumerator Charge()
    {
        yield return Wait.Seconds(2);
        PlayAnim(AnimName.Run, true);
        enemyPropItem.moveSpeed = 3;
        rotateSpeed = 0;
        ai17AtkTime2Bool = moveBoolIng = true;
        stopBool = false;
    }

    public void AI17AtkIng()
    {
        if (longRangeAttTime2 == ai17AtkTime3)
        {
            ai17AtkTime3Bool = true;
            longRangeAttTime2 = 0;
        }
        if (ai17AtkTime3Bool && ++ai17AtkTime3Num2 > ai17AtkTime3Num) (ai17AtkTime3Bool, ai17AtkTime3Num2) = (false, 0);
        ai17AtkV3 = Enumerable.Range(0, ai17BombNum).Select(_ => ScenesInfo.instance.JumpPointV(transform.position)).ToList();
        TurnAndPlay(ai17AtkV3[0], atkAnimName2);
    }

    public void ShowGrenade(bool show)
    {
        if (grenade != null) grenade.SetActive(show);
    }

    public void PlayBoss01Fire(bool show) => ShowFire(boss01Fire, show);

    public static void ShowFire(ParticleSystem fire, bool show)
    {
        if (fire == null) return;
        fire.gameObject.SetActive(show);
        if (show) fire.Play();
    }
}
