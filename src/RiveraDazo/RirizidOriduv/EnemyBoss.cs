/*
 * Overrides the guard's hooks so that blows wear him down in stages. A blow he survives goes
 * through Reel into BeAtk; when that second is over, EnemyCtrl.Update calls setSteteRetreat, and
 * he patrols again once he is near the refuge. While patrolling he only turns between two fixed
 * directions.
 */
namespace RirizidOriduv;

/// <summary>Turns where he stands, survives blows, and flees after each to another place.</summary>
public class EnemyBoss : EnemyCtrl
{
    static readonly Vector3 right = new(0.9f, 0, -0.3f), left = new(-0.9f, 0, -0.3f);

    /// <summary>Blows taken.</summary>
    int atkTime;

    /// <summary>Where he flees after the first, and after later ones.</summary>
    Vector3 Taopao1, Taopao2;

    public override void intBoss()
    {
        Transform root = RirizidOriduvEnter.Instance.root;
        Log.Info(Taopao1 = root.Find("BossTaopao1").position);
        Log.Info(Taopao2 = root.Find("BossTaopao2").position);
        isBoss = true;
    }

    public override void BeAtk(float atk, Vector3 from)
    {
        if (isDead) return;
        atkTime++;
        mHp -= atk;
        // Exactly zero still counts as alive, as in EnemyCtrl.BeAtk.
        if (mHp >= 0)
        {
            Reel(from, 20);
            return;
        }
        Die(from, 35, 35);
        transform.Find("EnemyArrow").gameObject.SetActive(false);
    }

    public override void checkPatrol()
    {
        mAgent.enabled = true;
        if (!Cooldown.Ready(ref mPatrolRate, PatrolTime)) return;
        // The direction farther from his present one wins, so he swings from side to side.
        bool isLeft = Vector3.Angle(transform.forward, right) > Vector3.Angle(transform.forward, left);
        BeginTurn(isLeft ? right : left, isLeft ? "Rotate L" : "Rotate R");
    }

    public override void BossMoveToPatrol()
    {
        // Turn has already added 0.007 in this Update, so he gains 0.012 a frame and turns faster
        // than other guards.
        if (isRotating && TurnOn(0.005f)) EndTurn();
    }

    public override void setSteteRetreat()
    {
        setmStete(EnemyState.Retreat);
        mAgent.isStopped = false;
        mAgent.SetDestination(atkTime == 1 ? Taopao1 : Taopao2);
        mAtor.Play("Walk");
    }
}
