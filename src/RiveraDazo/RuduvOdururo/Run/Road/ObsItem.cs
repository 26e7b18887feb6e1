/*
 * Runs one obstacle from its creation by ObsPool to its destruction. Info puts the moving parts
 * back and may seat an enemy; after that the item waits for a call. Launch lets OnUpdate carry the
 * arrow until DropArrow ends the flight, Drop hands the weight to physics, and Boom kills around
 * the item and then restores it. What the flying arrow touches is handled by ObsTrigger, which
 * reads _hitPos from here.
 */
namespace RuduvOdururoEnter;

/// <summary>Something on the road that a shot sets going: barrels, balloons, arrows, weights on chains, and the shop at the end.</summary>
public class ObsItem : Pooled_BehaviorUnit
{
    /// <summary>How far a blast kills, to each side.</summary>
    const float Blast = 3;

    /// <summary>
    /// Measured in the arrow's local x, which Info sets to 0.
    /// </summary>
    const float ArrowWay = 20;

    public ObsType obsType;
    public Transform jiantou;

    /// <summary>The arrow flies.</summary>
    public bool isShoot;
    public float _speed = 5;

    /// <summary>Where the arrow will strike.</summary>
    public Vector3 _hitPos;

    /// <summary>The switch of an arrow.</summary>
    public Transform hongse;
    public Body zhongwu;
    public ClipPlayer endAnima;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }

    public void Info(Transform _peoplePos)
    {
        if (endAnima != null) endAnima.Play("shopIdleAnima");
        isShoot = false;
        if (jiantou != null)
        {
            jiantou.gameObject.SetActive(true);
            jiantou.localPosition = hongse.localPosition = new Vector3(0, -0.2f, 0);
        }
        if (zhongwu != null)
        {
            (zhongwu.useGravity, zhongwu.isKinematic) = (false, true);
            zhongwu.transform.SetLocalPose(Vector3.zero, Rotation.identity);
        }
        // The enemy becomes a child of the item's first child, so a template used with a people
        // marker must have one. Null means nobody stands here.
        if (_peoplePos != null) EnemyPool._instance.CreateAt(_peoplePos, EnemyPool.PoseOf(_peoplePos.name, ("Boss", "_BossIK"))).transform.SetParent(transform.GetChild(0));
    }

    protected override void OnUpdate()
    {
        if (obsType != ObsType.jiantou || !isShoot || Player.isHeld) return;
        jiantou.position += jiantou.right * (_speed * Clock.fixedDeltaTime);
        // Looks ahead of the arrow, so that the strike point is known before the collider is
        // touched. Anything with another tag leaves the last point as it was.
        if (Physics.Raycast(jiantou.position - new Vector3(0, 0.2f, 0), jiantou.right, out RayHit hit) && hit.collider.tag is "Enemy" or "Player" or "Wall") _hitPos = hit.point;
        if (jiantou.localPosition.x >= ArrowWay) DropArrow();
    }

    /// <summary>Its fire is spent, and it falls out of the picture.</summary>
    void DropArrow()
    {
        // Stops OnUpdate from pushing the arrow while the tween moves it.
        isShoot = false;
        // Without colliders the falling arrow can't pierce anyone on its way down.
        foreach (Collider tip in jiantou.GetComponentsInChildren<Collider>()) tip.enabled = false;
        jiantou.TweenPosition(jiantou.position + jiantou.right * 5 + Vector3.down * 30, 1.5f).Ease(Ease.QuadIn).TiedTo(gameObject).OnEnd(() => jiantou.gameObject.SetActive(false));
    }

    /// <summary>Its switch was shot: the arrow flies.</summary>
    internal void Launch()
    {
        // Further shots at the switch during the flight change nothing.
        if (isShoot) return;
        isShoot = true;
        hongse.TweenLocalPositionAxis(2, -0.07f, 0.1f);
    }

    /// <summary>Its chain was shot: the weight falls.</summary>
    internal void Drop()
    {
        (zhongwu.useGravity, zhongwu.isKinematic) = (true, false);
        // Works only once the body is no longer kinematic, since forces don't move a kinematic
        // one. The push runs down the weight's own axis, on top of gravity.
        zhongwu.AddForceAt(zhongwu.transform.up * -50, zhongwu.position, ForceMode.Impulse);
    }

    public void Boom()
    {
        // Only types up to qiqiu in the enum's order explode, so that order matters. Once restore
        // has taken the item off the list, a second call does nothing.
        if (obsType > ObsType.qiqiu || !ObsPool._instance.createObsList.Contains(gameObject)) return;
        // A copy, so the list may change while enemies fall.
        foreach (GameObject near in EnemyPool._instance.createEnemyList.ToArray())
        {
            if (near == null) continue;
            Vector3 way = near.transform.position - transform.position;
            var enemy = near.GetComponent<EnemyItem>();
            // The reach is a square, and depth is ignored: an enemy 2.9 across and 2.9 up is
            // caught, one 3.1 across is not.
            if (Math.Abs(way.x) > Blast || Math.Abs(way.y) > Blast || enemy.isHit || enemy.isSafe) continue;
            Player hero = Player._instance;
            hero.hitNum += enemy.hp;
            hero.killNum++;
            hero.LoseSight();
            enemy.isHit = true;
            enemy.Fall(way.normalized, ForceMode.Impulse);
            if (enemy.enemyType == EnemyType.Hostage) GameInfo._instance.MournHostage(transform.right, _hitPos);
        }
        restore();
    }

    public override void restore()
    {
        ObsPool._instance.createObsList.Remove(gameObject);
        base.restore();
        Destroy(gameObject);
    }

    public void OpenDoor()
    {
        if (endAnima == null) return;
        Log.Info("开门....");
        endAnima.Play("shopOpenAnima");
        StartTask(UIManager.Instance.AnimListener(endAnima, "shopOpenAnima", () => endAnima.Play("shopIdleAnima")));
    }
}
