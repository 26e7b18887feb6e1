using System.Collections;

namespace RunAndShootEnter;

/// <summary>What both archers have in common: a mark follows the hero, stays, and something lands there.</summary>
public abstract class MonsterThrower : Monster
{
    public float attackLength = 50;

    /// <summary>So far from the mark it still hurts. (The name is fixed.)</summary>
    public float hintLength = 5;
    public float attackInterval = 5;

    /// <summary>Seconds that the mark follows him, and that the shell flies.</summary>
    public float handsUpTimer = 2, handsDownTimer = 1;

    /// <summary>The mark follows him.</summary>
    public bool isAttack;
    public GameObject shellGo;
    public Transform createPos;

    /// <summary>How high the shell is, over the time of its flight.</summary>
    public Curve parabolaCurve = new();

    /// <summary>How high it flies. (The name is fixed.)</summary>
    public float heighest;

    /// <summary>What goes with the hero.</summary>
    protected abstract Transform mark { get; }
    protected abstract void ShowMarks(bool isOn);
    public abstract IEnumerator AttackCorotinue();

    public override void InitData()
    {
        ShowMarks(false);
        base.InitData();
        attackInterval = _monsterInfo.intertval;
    }

    public override void Update()
    {
        if (!isActive) return;
        base.Update();
        if (ahead < attackLength) Attack();
        if (isAttack) mark.position = new Vector3(mark.position.x, mark.position.y, hero.mTrans.position.z);
    }

    public void Attack()
    {
        if (attackCd > Clock.time) return;
        attackCd = Clock.time + attackInterval;
        StartTask(AttackCorotinue());
    }

    protected IEnumerator Aim()
    {
        ShowMarks(true);
        isAttack = true;
        yield return GameMgr.Instance.Played(handsUpTimer);
        isAttack = false;
        anim.CrossFade("Attack_01", 0.2f);
        anim.Queue(attackEndClip.name, 0.2f);
    }

    protected void Throw(Vector3 target) => SceneGen.Drop(shellGo, createPos.position, Rotation.identity).GetComponent<MonsterArcherShell>().Move(parabolaCurve, heighest, target, handsDownTimer);

    /// <summary>Something has landed there.</summary>
    protected void Land(GameObject circle)
    {
        if (Math.Abs(circle.transform.position.z - hero.mTrans.position.z) < hintLength) HurtHero();
        circle.SetActive(false);
    }

    public override void CutHp(int cutNum, GameObject hitEffect, GameObject dieEffect)
    {
        PlayHit();
        base.CutHp(cutNum, hitEffect, dieEffect);
    }

    public override void Die(GameObject dieEffect, Action cb, float waitTimer)
    {
        base.Die(dieEffect, cb, waitTimer);
        ShowMarks(false);
    }
}
