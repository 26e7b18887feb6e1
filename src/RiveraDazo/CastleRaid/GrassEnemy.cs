/*
 * Drives one foe in fixed steps. He idles until his group calls Fight; then each step chases the
 * controller's current FristSodier, and his speed picks the idle or walking animation. ChangeState
 * with eDie is final: it reports to the group, which tells the controller, and then starts the
 * blood and the fade.
 */
namespace CastleRaid;

/// <summary>A foe. He stands until a soldier comes near his group, and then goes for the first of them.</summary>
public class GrassEnemy : GrassActor
{
    public GrassEnemyGroup group;
    public bool IsDie, isFighting;

    /// <summary>Pixels a second, straight at a soldier.</summary>
    public float chaseSpeed = 500;

    public GrassEnemyGroup BelongGroup
    {
        get
        {
            // Usually set by the group's Awake; otherwise only the direct parent is searched, so
            // the result can be null.
            if (group == null && transform.parent != null) group = transform.parent.GetComponent<GrassEnemyGroup>();
            return group;
        }
    }

    public override void Start()
    {
        GrassObjectPool.Me.InitPrefabPool(bloodPrefab);
        rigid = GetComponent<Body2D>();
    }

    public override void Update() => CalcSortOrder();

    public override void FixedUpdate()
    {
        if (IsDie) return;
        if (isFighting) ChaseEnemy();
        ChangeState(isFast ? EnumCharacterState.eWalk : EnumCharacterState.eIdle);
    }

    void ChaseEnemy()
    {
        if (!Controller.FristSodier.Exists(out GrassSodier soldier))
        {
            StandStill();
            return;
        }
        Vector2 way = soldier.transform.position - transform.position;
        // In clear view he moves by speed times step: 500 at a step of 0.02 s is 10 pixels.
        if (!IsHidden(way)) rigid.MoveTo(rigid.position + way.normalized * (chaseSpeed * Clock.fixedDeltaTime));
        else if (way.y > 0)
        {
            StandStill();
            Controller.DTAMain.Dispatch(EventName.damp);
        }
        else
        {
            // Hidden, but level with him or lower: physics takes over. The sign turns only while
            // positive, so later steps do not turn it back.
            rigid.kind = BodyKind.Dynamic;
            // Everything else here falls upwards.
            if (rigid.gravityScale > 0) rigid.gravityScale = -rigid.gravityScale;
        }
    }

    public void Fight() => isFighting = true;

    public void ChangeState(EnumCharacterState state)
    {
        if (IsDie) return;
        switch (state)
        {
            case EnumCharacterState.eIdle or EnumCharacterState.eWalk:
                animator.SetBool("IsRun", state == EnumCharacterState.eWalk);
                break;
            case EnumCharacterState.eAttack:
                animator.SetBool("IsAttack", true);
                break;
            case EnumCharacterState.eDie:
                // Set first, so that any later call returns at once and he dies only once.
                IsDie = true;
                BelongGroup.OnEnemyDie(this);
                Freeze();
                animator.SetBool("IsAttack", true);
                StartTask(Bleed(BloodDelay));
                StartTask(FadeOut(FadeDelay));
                break;
        }
    }
}
