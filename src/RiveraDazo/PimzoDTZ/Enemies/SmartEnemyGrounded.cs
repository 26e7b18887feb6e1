/*
 * Moves an enemy down the screen and lets him fight. Update stops him at once outside WALK;
 * LateUpdate then works out the pace, moves him and calls CheckAttack, which switches between WALK
 * and ATTACK. Health and effects come from Enemy, whose Hit, Die and stun methods are extended
 * here. Die runs once, and either switches the object off at once or leaves the body lying for its
 * death clip.
 */
using System.Collections;

namespace vuskPimzoDTZEnter;

/// <summary>Walks down the screen, and stops to fight whatever comes within its reach.</summary>
public class SmartEnemyGrounded : Enemy
{
    /// <summary>Metres a second; y counts downwards.</summary>
    [NotStored] public Vector3 velocity;
    /// <summary>
    /// Working value of SmoothDamp for velocity.y; it must last from frame to frame.
    /// </summary>
    [NotStored] public float velocityXSmoothing;
    public bool allowCheckAttack = true;

    /// <summary>Each may be missing.</summary>
    [NotStored] public EnemyMeleeAttack meleeAttack;
    [NotStored] public EnemyRangeAttack rangeAttack;
    [NotStored] public SpawnItemHelper spawnItem;

    public bool isDead { get; private set; }

    public override void Start()
    {
        base.Start();
        isPlaying = true;
        (meleeAttack, rangeAttack, spawnItem) = (GetComponent<EnemyMeleeAttack>(), GetComponent<EnemyRangeAttack>(), GetComponent<SpawnItemHelper>());
        if (meleeAttack != null && meleeAttack.MeleeObj != null) meleeAttack.MeleeObj.SetActive(true);
    }

    public override void Update()
    {
        base.Update();
        AnimSetFloat("speed", MathF.Abs(velocity.y));
        if (enemyState != ENEMYSTATE.WALK) velocity = Vector3.zero;
    }

    public override void LateUpdate()
    {
        if (!isPlaying)
        {
            velocity = Vector3.zero;
            return;
        }
        bool isHeld = enemyEffect == ENEMYEFFECT.FREEZE || isStopping || isStunning;
        // Poison at 0.3 turns a pace of 3 into 0.9.
        float wanted = enemyState == ENEMYSTATE.WALK && !isHeld ? moveSpeed * multipleSpeed : 0;
        velocity = new Vector3(0, Maths.SmoothDamp(velocity.y, wanted, ref velocityXSmoothing, 0.1f, Clock.deltaTime), 0);
        transform.Translate(0, -velocity.y * Clock.deltaTime, 0);
        // Frost bars new blows, but one already begun goes on, since its clock runs in
        // EnemyMeleeAttack.
        if (allowCheckAttack && enemyEffect != ENEMYEFFECT.FREEZE) CheckAttack();
    }

    void CheckAttack()
    {
        // Between blows nothing is checked here and ATTACK stays; only after meleeRate seconds can
        // an empty circle send him back to WALK.
        if (meleeAttack != null && meleeAttack.AllowAction())
        {
            if (meleeAttack.CheckPlayer())
            {
                SetEnemyState(ENEMYSTATE.ATTACK);
                AnimSetTrigger("melee");
                meleeAttack.Check4Hit();
            }
            else if (!meleeAttack.isAttacking && enemyState == ENEMYSTATE.ATTACK) SetEnemyState(ENEMYSTATE.WALK);
        }
        // Comes second, so a target in the ray restores ATTACK even if the melee check has just
        // chosen WALK.
        if (rangeAttack != null && rangeAttack.CheckAttack())
        {
            SetEnemyState(ENEMYSTATE.ATTACK);
            if (rangeAttack.Shoot()) AnimSetTrigger("shoot");
        }
    }

    public void SetForce(float x, float y) => velocity = new Vector3(x, y, 0);

    public override void KnockBack(Vector2 force, float stunningTime = 0)
    {
        base.KnockBack(force, stunningTime);
        SetForce(force.x, force.y);
    }

    public override void Hit(Vector2 force, bool pushBack = false, bool knockDownRagdoll = false, bool shock = false)
    {
        // TakeDamage has taken the health already; only the sound and the reaction are left out.
        if (!isPlaying || isStunning) return;
        base.Hit(force, pushBack, knockDownRagdoll, shock);
        if (isDead) return;
        AnimSetTrigger("hit");
        if (spawnItem != null && spawnItem.spawnWhenHit) spawnItem.Spawn();
        if (pushBack) StartTask(PushBack(force));
        else if (shock) StartTask(Shock());
    }

    IEnumerator PushBack(Vector2 force)
    {
        // There is no yield here, so the force is set as soon as PushBack is called, before the
        // task starts.
        SetForce(force.x, force.y);
        return Shock();
    }

    IEnumerator Shock()
    {
        if (isDead) Die();
        yield break;
    }

    public override void Stun(float time = 2)
    {
        base.Stun(time);
        StartTask(StunCo(time));
    }

    IEnumerator StunCo(float time)
    {
        StunManuallyOn();
        yield return Wait.Seconds(time);
        StunManuallyOff();
    }

    public override void StunManuallyOn()
    {
        AnimSetTrigger("stun");
        isStunning = true;
    }

    public override void StunManuallyOff() => isStunning = false;

    public override void Die()
    {
        // More than one path leads here, and a second run could pay out coins and items again.
        if (isDead) return;
        base.Die();
        isDead = true;
        CancelCalls();
        // Without colliders the body is no longer found as a target.
        foreach (Collider2D one in GetComponents<Collider2D>()) one.enabled = false;
        if (spawnItem != null && spawnItem.spawnWhenDie) spawnItem.Spawn();
        AnimSetBool("isDead", true);
        if (enemyEffect == ENEMYEFFECT.EXPLOSION || dieBehavior == DIEBEHAVIOR.DESTROY)
        {
            gameObject.SetActive(false);
            return;
        }
        // Must come before StartTask, or it would end the removal as well.
        StopTasks();
        // A clip of 1.5 seconds gives 3.5; without a clip named Die it is 2.
        StartTask(DisableEnemy(AnimationHelper.getAnimationLength(anim, "Die") + 2));
    }

    IEnumerator DisableEnemy(float delay)
    {
        yield return Wait.Seconds(delay);
        if (disableFX != null) SpawnSystemHelper.GetNextObject(disableFX, (spawnDisableFX != null ? spawnDisableFX : transform).position, true);
        gameObject.SetActive(false);
    }
}
