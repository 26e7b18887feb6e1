namespace SeparateAnimals;

/// <summary>A hunter: once let loose it runs at the nearest prey that it sees and no other hunter is after.</summary>
public class AttackAnimal : BaseAnimal
{
    const float Sight = 5, Farthest = 9999;
    static readonly Vector2 girth = new(0.4f, 0.4f);

    /// <summary>It has been let loose. (The name is fixed.)</summary>
    [NotStored] public bool canAtttack;
    DefenseAnimal mDefense;

    /// <summary>How fat one gets of his prey.</summary>
    static readonly Vector3 fat = new(1.35f, 1.05f, 1);
    GameObject fed;

    public void CanAttack()
    {
        canAtttack = true;
        if (!isDead) mSpine.transform.PunchScale(new Vector3(0.25f, 0.25f, 0), 0.4f);
    }

    public bool IsAttacking() => canAtttack && mDefense != null;

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (!canAtttack) return;
        if (mDefense != null && !mDefense.isDead) mRig.velocity = (Vector2)(mDefense.transform.position - transform.position).normalized * Speed;
        else FindDefense();
    }

    void FindDefense()
    {
        DefenseAnimal nearest = null;
        float best = Farthest;
        foreach (DefenseAnimal aimed in SeparateAnimalsEnter.Instance.curLevelEnter.GetComponentsInChildren<DefenseAnimal>())
        {
            // The rope in between is hit first, and so may be another one than the one aimed at.
            RayHit2D hit = Physics2D.Sweep(Probe2D.Box(transform.position, girth), aimed.transform.position - transform.position, Sight, GameLayer.Prey | GameLayer.Rope);
            if (!hit || !hit.collider.GetComponent<DefenseAnimal>().Exists(out DefenseAnimal seen) || seen.hasbeChoose) continue;
            float distance = Vector3.Distance(transform.position, seen.transform.position);
            if (distance < best) (nearest, best) = (seen, distance);
        }
        if (nearest == null) return;
        mDefense = nearest;
        nearest.hasbeChoose = true;
    }

    public override void OnCollisionStay2D(Collision2D collision)
    {
        if (!canAtttack || !collision.gameObject.GetComponent<DefenseAnimal>().Exists(out DefenseAnimal victim) || victim.isDead) return;
        if (victim != mDefense)
        {
            Log.Info("吃了其他的");
            if (mDefense != null) mDefense.hasbeChoose = false;
        }
        SeparateAnimalsEnter.Instance.curLevelEnter.createSmoke((transform.position + victim.transform.position) / 2);
        victim.Dead();
        Dead();
    }

    /// <summary>The round is lost: whoever has eaten is seen once more, fat and content. For the rules he stays dead.</summary>
    public void ShowFed()
    {
        if (!isDead || fed != null) return;
        fed = Copy(mSpine.gameObject, transform);
        fed.SetActive(true);
        fed.transform.localScale = Vector3.Scale(fed.transform.localScale, fat);
        fed.transform.PunchScale(new Vector3(0.3f, 0.3f, 0), 0.5f);
        if (fed.GetComponentInChildren<AnimalFace>().Exists(out AnimalFace face)) face.GetComponent<SpriteRenderer>().sprite = face.atLoss;
    }

    public override void ReSet()
    {
        base.ReSet();
        if (fed != null) Destroy(fed);
        Calm();
    }

    public override void Dead()
    {
        base.Dead();
        Calm();
    }

    void Calm()
    {
        mDefense = null;
        canAtttack = false;
    }
}
