using System.Collections;

namespace NumberDuelEnter;

// He leaps, and the smaller number falls.
public partial class PlayerMgr
{
    /// <summary>Of a push that lasts one step and throws a man off his tiles.</summary>
    const float Push = -13000;

    const float JUMP_RATE = 0.2f, DownSeconds = 1.5f, ShotSeconds = 0.5f;

    /// <summary>From the leap until the tiles are counted. Who has lost stays in it.</summary>
    public bool IsJumping;

    bool isShooting;

    /// <summary>The one he has beaten last.</summary>
    EnemyMgr enemyInfo;

    /// <param name="targetPos">Where he would come back to; no leap does so far.</param>
    IEnumerator CoPlayerJump(Vector3 enemyTarget, Vector3 targetPos, bool isBack)
    {
        IsJumping = true;
        // The number that will lose is gone as soon as he leaps.
        if (battleNum < nextPoint.EnemyInfo.BattleNum) textMesh.gameObject.SetActive(false);
        else nextPoint.EnemyInfo.HideTextMesh();
        Transform leaper = body.transform;
        CoDelegator.Coroutine(CoPlayerRotate(enemyTarget, leaper.position));
        Effects.Show("Leap", leaper.position);

        Vector3 from = leaper.position, third = ((enemyTarget - from) / 3) with { y = 0 };
        Vector3 rise = from + third + Vector3.up * 1.5f, fall = enemyTarget - third + Vector3.up * 0.8f;
        float rate = JUMP_RATE;
        anim.SetBool("Attack", true);
        leaper.SetParent(null);
        while (leaper != null && Vector3.Distance(leaper.position, enemyTarget) > 0.1f)
        {
            rate = MathF.Min(1, rate + Clock.deltaTime);
            leaper.position = TransformHelper.BezierPoint(rate, from, rise, fall, enemyTarget);
            yield return null;
            if (leaper != null && Vector3.Distance(leaper.position, enemyTarget) < 0.2f) leaper.position = enemyTarget;
        }
    }

    /// <summary>His blow has come down. Equal numbers are a win.</summary>
    public void Battle()
    {
        if (nextPoint == null || nextPoint.EnemyInfo == null) return;
        if (battleNum >= nextPoint.EnemyInfo.BattleNum)
        {
            AttackEnemy();
            return;
        }
        if (Player == null || body == null) return;
        body.transform.SetParent(Player.transform);
        nextPoint.EnemyInfo.AttackAnim();
    }

    public void AttackEnemy()
    {
        if (nextPoint != null && nextPoint.EnemyInfo != null) nextPoint.EnemyInfo.EnemyDownAnim();
    }

    /// <summary>For motions that say where they end.</summary>
    public void OnAttackAnimOver(Vector3 _) => AttackAnimOverTemp();

    public void AttackAnimOverTemp()
    {
        if (anim != null) anim.SetBool("Attack", false);
    }

    /// <summary>What was in a chest flies at somebody. He watches him fall before he goes on.</summary>
    public void Shoot(EnemyMgr enemy, Vector3 from) => CoDelegator.Coroutine(CoShoot(enemy, from));

    IEnumerator CoShoot(EnemyMgr enemy, Vector3 from)
    {
        isShooting = true;
        Transform shot = GameObjectPool.Instance.CreateObject("Shot", LocalAssetMgr.Instance.Load_Prefab("Shot"), from, Rotation.identity).transform;
        Vector3 target = enemy.transform.position + Vector3.up, above = Vector3.up * 4;
        for (float rate = 0; rate < 1; rate += Clock.deltaTime / ShotSeconds)
        {
            shot.position = TransformHelper.BezierPoint(rate, from, from + above, target + above, target);
            yield return null;
        }
        shot.gameObject.SetActive(false);
        enemy.Fell();
        yield return Wait.Seconds(LevelInfo.Instance.IsClear ? 0.8f : 0.2f);
        isShooting = false;
        TrySprint();
    }

    void OnMeetEnemy(object[] args) => enemyInfo = (EnemyMgr)args[0];

    /// <summary>He falls limp, away from whom he fought.</summary>
    public void SetDoll(bool active)
    {
        if (active) doll.Fall(Vector3.zero);
        else doll.Stand();
        // Whoever stands is in nobody's way: others fall through him.
        foreach (Collider part in doll.colliders) part.enabled = active;
        if (!active) return;
        if (nextPoint == null || nextPoint.EnemyInfo == null) return;
        Vector3 way = (nextPoint.EnemyInfo.transform.position - Player.transform.position) with { y = 0 };
        doll.root.AddForce(way.normalized * Push);
    }

    void OnPlayerDown(object[] _)
    {
        NumberDuelEnter.Instance.Celebrate(false);
        Effects.Show("Hit", body.transform.position + Vector3.up);
        Effects.Show("Lost", body.transform.position);
        SetDoll(true);
        CoDelegator.Coroutine(InvokeProxy.Instance.PlayerDown(DownSeconds));
    }

    public void PlayerDown()
    {
        if (Player != null) DestroyNow(Player);
        GameStateMgr.Instance.SwitchState(GameState.GameOver);
        NumberDuelEnter.Instance.Lose();
    }
}
