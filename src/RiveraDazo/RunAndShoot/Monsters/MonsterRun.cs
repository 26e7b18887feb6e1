using System.Collections;

namespace RunAndShootEnter;

/// <summary>Walks up to the hero and slaps him.</summary>
public class MonsterRun : Monster
{
    /// <summary>The blow lands so many seconds before its clip ends.</summary>
    const float BlowLead = 0.4f;

    /// <summary>How it walks.</summary>
    public Clip animationClip;
    public bool isMove;
    public float maxDistance = 50, minDistance = 5, moveSpeed = 5;

    /// <summary>Seconds between two blows, and since the last one.</summary>
    public float attackTotalTime = 2, curTimer = 1.5f;

    /// <summary>It is walking. (The name is fixed.)</summary>
    public bool isChangeStatue;
    public float rayLength = 10;

    public override void InitData()
    {
        base.InitData();
        attackTotalTime = _monsterInfo.intertval;
    }

    public override void Update()
    {
        if (!isActive) return;
        base.Update();
        // Else they would stand in each other.
        if (RayCastMonster(rayLength) != null)
        {
            Rest();
            return;
        }
        if (isMove) Approach();
        isMove = ahead <= maxDistance;
        if (!isMove) Rest();
    }

    void Rest()
    {
        if (isChangeStatue) anim.CrossFade("Idel", 0.2f);
        isChangeStatue = false;
    }

    void Approach()
    {
        if (ahead > minDistance)
        {
            transform.position += Vector3.back * (moveSpeed * Clock.deltaTime);
            // A blow that he stepped back from goes on to its end.
            if (!isChangeStatue && !anim.IsPlaying("Attack_02")) anim.CrossFade(animationClip.name, 0.2f);
            isChangeStatue = anim.IsPlaying(animationClip.name);
            return;
        }
        Rest();
        curTimer += Clock.deltaTime;
        if (curTimer < attackTotalTime) return;
        anim.CrossFade("Attack_02", 0.2f);
        anim.Queue("Idel", 0.2f);
        curTimer -= attackTotalTime;
        StartTask(AttackDamageCorotinue(anim.LengthOf("Attack_02")));
    }

    /// <returns>The living one between it and the hero.</returns>
    public Monster RayCastMonster(float length)
    {
        // From outside of its own collider.
        Vector3 from = transform.position + Vector3.up;
        if (!Physics.Raycast(from, Vector3.back, out RayHit hit, length, LayerMask.GetMask("L14"))) return null;
        return hit.collider.GetComponent<Monster>().Exists(out Monster other) && other != this && !other.isDie ? other : null;
    }

    public IEnumerator AttackDamageCorotinue(float waitTime)
    {
        yield return GameMgr.Instance.Played(waitTime - BlowLead);
        if (away <= minDistance) HurtHero();
    }

    public override void CutHp(int cutNum, GameObject hitEffect, GameObject dieEffect)
    {
        // A raised arm stays in sight: the blow comes all the same.
        if (!anim.IsPlaying("Attack_02")) PlayHit();
        base.CutHp(cutNum, hitEffect, dieEffect);
    }
}
