using System.Collections;

namespace CastleRaid;

/// <summary>What soldiers and foes have in common: how they are drawn, and how they go.</summary>
public abstract class GrassActor : Component
{
    protected const float FadeTime = 0.3f, BloodDelay = 0.25f, FadeDelay = 0.3f;

    /// <summary>The mark that is left of it.</summary>
    public GameObject bloodPrefab;
    public GrassGameController Controller;
    public Body2D rigid;
    public Animator animator;
    public SpriteRenderer spriterenderer;

    /// <summary>Whoever stands lower is drawn over those behind.</summary>
    public void CalcSortOrder() => spriterenderer.sortingOrder = 1000 - Maths.RoundToInt(transform.position.y);

    protected bool isFast => MathF.Max(MathF.Abs(rigid.velocity.x), MathF.Abs(rigid.velocity.y)) >= GrassGloabelSetting.CHARACTER_RUN_JUDGE;

    protected void StandStill()
    {
        rigid.kind = BodyKind.Kinematic;
        rigid.velocity = Vector2.zero;
    }

    /// <summary>Whether grass or stone lies between here and there.</summary>
    protected bool IsHidden(Vector2 way) =>
        Physics2D.Raycast(transform.position, way, way.magnitude, 1 << Layers.Number(GrassGloabelSetting.OBSTACLE_LAYER));

    protected void Freeze()
    {
        StandStill();
        rigid.gravityScale = 0;
        GetComponent<CircleCollider2D>().enabled = false;
    }

    protected IEnumerator Bleed(float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        if (bloodPrefab == null || !GrassObjectPool.Me.GetObj(bloodPrefab.name).Exists(out GameObject blood)) yield break;
        blood.SetActive(true);
        if (blood.GetComponentInChildren<SpriteRenderer>().Exists(out SpriteRenderer mark)) mark.sortingOrder = spriterenderer.sortingOrder;
        blood.transform.SetParent(transform.parent);
        blood.transform.position = transform.position;
    }

    protected IEnumerator FadeOut(float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        animator.speed = 0;
        spriterenderer.TweenAlpha(0, FadeTime).OnEnd(() => Destroy(gameObject));
    }
}
