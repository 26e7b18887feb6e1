/*
 * Steers one soldier through his life. Each frame Update lets him follow the dug trail with Legs
 * or sends him straight at the foe, while the physics callbacks decide what a touched thing does
 * to him. Awake must run first, because Update waits for isInit. Whatever kills him goes through
 * Die, which sets isDie and dieType before it calls ChangeState, since that reads both; afterwards
 * he no longer chases and ignores whatever he touches.
 */
namespace CastleRaid;

/// <summary>One of the player's soldiers. He rises through whatever is dug, and goes straight at a foe that he sees. (The name is fixed.)</summary>
public class GrassSodier : GrassActor
{
    /// <summary>Near the middle a rotating stick pushes harder.</summary>
    const float StickMiddle = 100, StickForce = 500000, StickForceOutside = 50000;

    public bool isInit, isDie;
    public emDieType dieType;

    /// <summary>Pixels a second, straight at a foe.</summary>
    public float chaseSpeed = 1000;

    /// <summary>Where he turns while he rises, or cannot.</summary>
    readonly Legs legs = new();

    /// <summary>Each thing answers to a soldier once.</summary>
    public List<GameObject> triggered = new();

    public override void Awake()
    {
        GrassObjectPool.Me.InitPrefabPool(bloodPrefab);
        rigid = GetComponent<Body2D>();
        rigid.kind = BodyKind.Dynamic;
        isInit = true;
    }

    public override void Update()
    {
        CalcSortOrder();
        if (!isInit || isDie) return;
        // The chase comes before the animation, and the dead get neither; their sorting order is
        // still worked out above.
        ChaseEnemy();
        ChangeState(isFast ? EnumCharacterState.eWalk : EnumCharacterState.eIdle);
    }

    void ChaseEnemy()
    {
        if (Controller == null || !Controller.FristEnemy.Exists(out GrassEnemy enemy))
        {
            StandStill();
            return;
        }
        Vector2 way = enemy.transform.position - transform.position;
        // He keeps to his legs while the foe is level or higher and is either not fighting or
        // hidden. A foe below him, or a fighting one in plain sight, is approached straight.
        if (way.y >= 0 && (!enemy.isFighting || IsHidden(way)))
        {
            rigid.kind = BodyKind.Dynamic;
            // A side of 0 leaves his velocity alone. Otherwise it is drawn towards 170 on that
            // side by 1400 a second: at side -1 and velocity 50, a frame of 0.02 s takes off 28
            // and leaves 22.
            float side = legs.Side(transform.position, enemy.transform.position.x, Controller.trail, Clock.deltaTime);
            // Whoever slides along an edge is quicker than his legs.
            if (side != 0 && rigid.velocity.x * side < Legs.Speed) rigid.velocity = rigid.velocity with { x = Maths.MoveTowards(rigid.velocity.x, side * Legs.Speed, Legs.Grip * Clock.deltaTime) };
            return;
        }
        rigid.MoveTo(rigid.position + way.normalized * (chaseSpeed * Clock.deltaTime));
    }

    /// <summary>
    /// Once isDie is set the state passed in no longer matters, and dieType alone picks the ending.
    /// Asking for eDie while he lives changes nothing.
    /// </summary>
    public void ChangeState(EnumCharacterState state)
    {
        if (isDie)
        {
            bool inFight = dieType == emDieType.eFight;
            Freeze();
            if (inFight)
            {
                animator.SetBool("IsAttack", true);
                DTAAudioManager.GetSingleton().PlayDTAFight();
            }
            // After a fight both tasks wait, so that the attack can be seen; a death by the level
            // starts them with no delay.
            StartTask(FadeOut(inFight ? FadeDelay : 0));
            StartTask(Bleed(inFight ? BloodDelay : 0));
        }
        else if (state == EnumCharacterState.eAttack) animator.SetBool("IsAttack", true);
        else if (state != EnumCharacterState.eDie) animator.SetBool("IsRun", state == EnumCharacterState.eWalk);
    }

    /// <summary>
    /// Needs a Controller. The fight has its sound in ChangeState, so only the other deaths sound
    /// here.
    /// </summary>
    public void Die(emDieType type)
    {
        isDie = true;
        dieType = type;
        ChangeState(EnumCharacterState.eDie);
        Controller.RecreaceSodier(this);
        if (type != emDieType.eFight) DTAAudioManager.GetSingleton().PlayDTADie();
    }

    public void CopySodier(GameObject trigger, int num, Vector3 pos) => Controller.StartTask(Controller.CloneSodier(trigger, num, pos));

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        if (!isDie && DrawThenArmyHelp.GetDTAEntityType(collision.gameObject) == DTAEntityType.EnemyDogface) CollisionEnemyDogface(collision.gameObject);
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (isDie || other == null) return;
        GameObject thing = other.gameObject;
        if (triggered.Contains(thing)) return;
        // Noted before the switch, so a thing counts as used even if its handler turns it down.
        triggered.Add(thing);
        switch (DrawThenArmyHelp.GetDTAEntityType(thing))
        {
            case DTAEntityType.ChangeNumMUL: TirggerChangeNumMUL(thing); break;
            case DTAEntityType.ChangeNumSUB: TirggerChangeNumSUB(thing); break;
            case DTAEntityType.BlockNumSUB: TirggerBlockNumSUB(thing); break;
            case DTAEntityType.NeutralSodier: TirggerNeutralSodier(thing); break;
            case DTAEntityType.RotateStick: TriggerRotateStick(thing); break;
        }
    }

    /// <summary>The foe dies first: whoever kills the last one wins, even with his own last soldier.</summary>
    public void CollisionEnemyDogface(GameObject other)
    {
        // A foe who is dead already costs no second soldier his life.
        if (!other.TryGetComponent(out GrassEnemy enemy) || enemy.IsDie) return;
        enemy.ChangeState(EnumCharacterState.eDie);
        Die(emDieType.eFight);
    }

    public void TirggerChangeNumMUL(GameObject other)
    {
        if (!other.TryGetComponent(out DrawThenArmyChangeNum gate)) return;
        // He counts himself: a gate of 3 asks for 2 copies.
        CopySodier(other, gate.num - 1, transform.localPosition);
        DTAAudioManager.GetSingleton().PlayDTAAdd();
        gate.DoTrigger();
    }

    public void TirggerChangeNumSUB(GameObject other)
    {
        // A gate that has come down to 0 lets him pass alive.
        if (!other.TryGetComponent(out DrawThenArmyChangeNum gate) || gate.num <= 0) return;
        Die(emDieType.eBlock);
        gate.DoTrigger();
    }

    public void TirggerBlockNumSUB(GameObject other) => Die(emDieType.eBlock);

    public void TirggerNeutralSodier(GameObject other)
    {
        CopySodier(other, 1, other.transform.position);
        DTAAudioManager.GetSingleton().PlayDTAAdd();
        Destroy(other);
    }

    public void TriggerRotateStick(GameObject stick)
    {
        (float x, float y) = (transform.position.x, transform.position.y);
        float strength = MathF.Abs(x) < StickMiddle ? StickForce : StickForceOutside;
        // Above the stick he is pushed towards x = 0, below it away from there. At x = 50 above
        // it, strength becomes -500000 and drives him left; at x = -50 the sign turns once more
        // and drives him right.
        if (y > stick.transform.position.y) strength = -strength;
        rigid.AddForce((Vector2)transform.right * (x > 0 ? strength : -strength));
    }
}
