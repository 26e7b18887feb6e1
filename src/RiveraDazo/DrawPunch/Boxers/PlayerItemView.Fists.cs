using System.Collections;

namespace DrawPunchEnter;

// His fists: the one that he flies behind, and both when somebody is near.
public partial class PlayerItemView
{
    const int DefaultDamage = 10, BigGloveDamage = 20;

    /// <summary>Metres a second that a stroke gives the fist.</summary>
    const float FistSpeed = 100;

    const float DashSeconds = 0.1f, LowerSeconds = 0.15f, LongDashSeconds = 0.15f, LongLowerSeconds = 0.25f;

    /// <summary>The speed of the body at which a blow has its plain force.</summary>
    const float PlainSpeed = 0.7f;

    /// <summary>A boss hardly moves.</summary>
    const float BossShare = 0.1f;

    protected float atkTime, totalAtkTime = 0.5f, resetForceTime = 0.25f, curResetForceTime;

    /// <summary>A blow is under way; only then contacts hurt.</summary>
    protected bool isPunch;

    /// <summary>Who was hit last. He is not hit again at once.</summary>
    protected Body lastForce;

    RunningTask CoMove;
    Flight flight;

    protected void OnPunchStartEvent() => isPunch = true;
    protected void OnPunchCompleteEvent() => isPunch = false;

    protected virtual void TryPunch()
    {
        // Meanwhile his own body is not seen, and its fists must not hit anybody.
        if (State == RoleState.DrawMove || isInSkill) return;
        if (IsRangeATK()) RangeATK();
        else ATK();
    }

    void ATK()
    {
        if (State != RoleState.ATK || (atkTime += Clock.deltaTime) < totalAtkTime) return;
        atkTime = 0;
        // Whoever is in reach may stand behind him. Left alone he loses heart and turns his back on them.
        Transform opponent = EnemyMgr.Instance.GetNearEnemy(BodyTR);
        if (opponent != null) controller.Rotate((opponent.position - BodyTR.position) * (PlayerMgr.Instance.isLeftAlone ? -1 : 1));
        controller.Punch(ToolMgr.Instance.RangeTrueOrFalse() ? PunchType.Left : PunchType.Right);
    }

    /// <summary>The stroke that throws him ends there on the floor, so far.</summary>
    public void FlyTo(Vector3 place) => flight.To(place);

    /// <summary>Throws him along a stroke on the screen: its up is away from the player.</summary>
    public void MoveToTarget(Vector2 dir)
    {
        StopDash();
        CoMove = CoDelegator.Coroutine(CoMoveToTarget(dir));
    }

    IEnumerator CoMoveToTarget(Vector2 dir)
    {
        BoxForce(dir);
        yield return Wait.Seconds(DashSeconds);
        // Whoever hears it may go on with a longer dash, which ends this one.
        Send.SendMsg(SendType.PlayerMoveComplete);
        yield return Wait.Seconds(LowerSeconds);
        PutDown();
    }

    /// <summary>A long dash, once in a stroke.</summary>
    public void MoveContinus(Vector2 dir)
    {
        StopDash();
        CoMove = CoDelegator.Coroutine(CoMoveContinus(dir));
    }

    IEnumerator CoMoveContinus(Vector2 dir)
    {
        BoxForce(dir);
        for (float time = 0; time <= LongDashSeconds;)
        {
            time += Clock.deltaTime;
            BoxForce(dir);
            yield return null;
        }
        yield return Wait.Seconds(LongLowerSeconds);
        PutDown();
    }

    void StopDash()
    {
        CoMove?.Stop();
        CoMove = null;
    }

    public void BoxForce(Vector2 dir)
    {
        if (!isAlive) return;
        skillProxy.ShowBoxEffect();
        State = RoleState.DrawMove;
        controller.PunchNotDown(PunchType.Right, true);
        var way = new Vector3(dir.x, 0, dir.y);
        controller.RightHand.velocity = way * FistSpeed;
        controller.Rotate(way);
    }

    public void PutDown()
    {
        CoMove = null;
        if (!isAlive) return;
        controller.PunchDown(PunchType.Right);
        skillProxy.HideBoxEffect();
        skillProxy.HideSkill();
        State = RoleState.Move;
    }

    protected virtual void OnColliderStayEvent(Collision collision)
    {
        if (!isPunch || collision.body == null || collision.body == lastForce) return;
        (lastForce, curResetForceTime) = (collision.body, 0);
        if (collision.gameObject.layer == Layers.Number(PLAYER_LAYER)) return;
        if (EnemyMgr.Instance.GetEnemyItemView(collision.gameObject, Damage) is not { } enemy) return;
        float share = enemy.weaponType == EnemyWeaponType.DoubleAxe ? BossShare : 1;
        Vector3 way = (collision.body.position - BodyTR.position).normalized;
        collision.body.AddForce(way * (defaultForce * share * bodyRB.velocity.magnitude / PlainSpeed), ForceMode.Impulse);
        ParticleMgr.Instance.CreateParticle(ParticleType.Fx_hit, collision.contacts.Length > 0 ? collision.contacts[0].point : collision.body.position);
    }
}
