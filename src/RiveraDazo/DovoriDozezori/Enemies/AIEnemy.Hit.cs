namespace DovoriDozezoriEnter;

/// <summary>From a blow to the ground, or to a new place on the board.</summary>
public partial class AIEnemy
{
    /// <summary>The hero may strike it: from one landing to the next blow.</summary>
    [NotStored] public bool beHitBool = true;

    /// <summary>On its way from a blow to where it falls.</summary>
    [NotStored] public bool hitAndFlyBool;
    int flyMoveDirection;
    Vector3 hitAndFlyEnd;
    float hitAndFlySpeed = 30;

    /// <summary>In the air, to a new place.</summary>
    [NotStored] public bool jumpIng;
    float time, dTime, g = 9.8f;
    Vector3 speed2, Gravity, target;

    /// <summary>Marks where it lands.</summary>
    [NotStored] public Transform aiEndPoint;

    /// <summary>Stunned after a landing.</summary>
    [NotStored] public bool jumpEndStop;

    /// <summary>Frames.</summary>
    int jumpEndStopTime, stopTime;

    /// <summary>Where ice breaks.</summary>
    public Transform icePoint;

    /// <summary>Poisoned: it loses strength once in so many frames.</summary>
    [NotStored] public bool skill_5Bool;
    public int skill_5AllTime = 60;
    int skill_5Time;
    bool poisonBool;
    GameObject efItem;

    /// <param name="jump">A blow, which throws it along the hero's way; otherwise poison.</param>
    /// <remarks>Kept: poison takes the last strength, but only a blow fells.</remarks>
    public void ReduceBloodVolume(float volume, bool jump)
    {
        if (dieBool) return;
        float damage = hero.ATK_HIKE ? enemyPropItem.hp : volume + volume * Math.Max(0, hero.ATK_UP);
        enpcHealthBar.value -= (int)damage;
        enemyPropItem.hp -= damage;
        RefreshAtkHp();
        ScenesInfo.instance.totaldamage += (int)damage;
        if (hasBossBar) RunDlg.instance.ReduceBossBlood(enemyPropItem.hp);
        if (!jumpIng)
        {
            Vector3 point = ScenesInfo.instance.JumpPointV(transform.position);
            aiEndPoint.position = new Vector3(point.x, Height, point.z);
        }
        if (!jump) return;
        moveBoolIng = false;
        PlayAnim(AnimName.AIHit, true);
        flyMoveDirection = hero.moveDirection;
        Vector3 own = transform.position;
        hitAndFlyEnd = flyMoveDirection <= 1 ? new Vector3(hero.endPoint.x, own.y, own.z) : new Vector3(own.x, own.y, hero.endPoint.z);
        hitAndFlyBool = true;
        tweener?.Stop();
        // Whoever flies sees nothing, or a blow from the side would cost the hero a heart.
        HideCone();
        testPlayerBool = attackBool = false;
    }

    void HitAndFly()
    {
        hitAndFlySpeed = DatasInfo.instance.hitAndFlySpeed;
        if (!hitAndFlyBool) return;
        // In steps of physics: time is slow while he strikes, but they fly.
        transform.position = Vector3.MoveTowards(transform.position, hitAndFlyEnd, hitAndFlySpeed * Clock.fixedDeltaTime);
        if (Vector3.Distance(transform.position, hitAndFlyEnd) > 0.01f) return;
        transform.position = hitAndFlyEnd;
        hitAndFlyBool = false;
        if (enemyPropItem.hp <= 0)
        {
            dieBool = true;
            Die();
            return;
        }
        JumpInit();
        if (hero.obstacles != null) hero.obstacles.PlayHuaPanAnim(flyMoveDirection);
    }

    void JumpInit()
    {
        ShowStatus(false);
        aiEndPoint.gameObject.SetActive(true);
        target = aiEndPoint.position;
        dTime = 0;
        (time, g) = (DatasInfo.instance.time, DatasInfo.instance.g);
        transform.localRotation = Rotation.identity;
        Vector3 way = target - transform.position;
        speed2 = new Vector3(way.x / time, way.y / time - 0.5f * g * time, way.z / time);
        Gravity = Vector3.zero;
        jumpIng = true;
    }

    /// <summary>Poison and the like, on its body.</summary>
    void ShowStatus(bool shown)
    {
        foreach (EfItem effect in rotateObj.GetComponentsInChildren<EfItem>(true)) effect.gameObject.SetActive(shown);
    }

    void JumpIng()
    {
        if (!jumpIng) return;
        HideCone();
        attackBool = jumpEndStop = moveBoolIng = false;
        dTime += Clock.deltaTime;
        Gravity.y = g * dTime;
        transform.position += (speed2 + Gravity) * Clock.deltaTime;
        if (transform.position.y <= target.y) Land();
    }

    void Land()
    {
        beHitBool = true;
        if (!isBomber) PlayAnim(walkAnimName, true);
        transform.position = new Vector3(target.x, Height, target.z);
        jumpIng = false;
        aiEndPoint.gameObject.SetActive(false);
        jumpEndStopTime = 0;
        if (hero.skill_5 > 0) skill_5Bool = true;
        Poison();
        stopTime = Frames(hero.skill_7);
        if (hero.skill_7 > 0) aiAnim.speed = 0;
        jumpEndStop = true;
        ShowStatus(true);
    }

    void JumpEndStopIng()
    {
        if (!jumpEndStop || ++jumpEndStopTime < stopTime) return;
        HideCone();
        attackBool = jumpEndStop = false;
        jumpEndStopTime = 0;
        if (hero.skill_7 > 0)
        {
            SoundManager.instance.Play(SoundId.iceBreak);
            EfPool.instance.CreateItem(11, rotateObj.position, rotateObj);
            EfPool.instance.CreateItem(10, icePoint.position);
        }
        Test(true, false);
    }

    public void Poison()
    {
        if (hero.skill_5 <= 0 || poisonBool) return;
        efItem = EfPool.instance.CreateItem(7, rotateObj.position, rotateObj);
        poisonBool = true;
    }

    void Skill_5Volume()
    {
        if (!skill_5Bool || ++skill_5Time < skill_5AllTime) return;
        skill_5Time = 0;
        ReduceBloodVolume(hero.attackNum * hero.skill_5, false);
    }

    public void Die()
    {
        HideCone();
        enpcHealthBar.gameObject.SetActive(false);
        dieBool = true;
        EfPool.instance.CreateItem(0, transform.position);
        ScenesInfo.instance.AddKillEnemy();
        CameraMove.instance.Init(5, 10);
        RunDlg.instance.vibrationAnim.Play("VibrationAnim", 0, 0);
        hero.TestGameOver();
        SoundManager.instance.Play(SoundId.money_fall_2);
        if (efItem != null) Destroy(efItem);
        Destroy(gameObject);
    }
}
