using System.Collections;
using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>A bomb that coins make angry. It goes off when it has enough, and at once when it meets a cup or another bomb.</summary>
public class KelbrinLevel_Bomb : KelbrinLevel_Base
{
    const float Furious = 100, Provoked = 120, Exploding = 150;

    /// <summary>Its size from calm to furious.</summary>
    const float Small = 0.85f, Growth = 0.25f;

    /// <summary>Within so far of it nothing is a shelter.</summary>
    const float Touching = 1;

    /// <summary>How much more a cup is pushed than a coin.</summary>
    const float CupPush = 8;

    public static readonly int Emission = PropertyName.Id("_EmissionColor");
    static readonly Color glow = new(0.6f, 0, 0);

    /// <summary>0 to 100.</summary>
    [NotStored] public float rageAmount;

    /// <summary>How much of it is to be seen.</summary>
    [NotStored] public float curRageAmountView;
    [NotStored] public bool isBombed;
    public float rageGetPerHit = 20, rageLosePerSecond = 5;

    /// <summary>Seconds from the fuse to the blast.</summary>
    public float delay = 0.75f;
    public float explodedForce = 100, explodedRadius = 12;

    /// <summary>Within it coins vanish and cups fall over.</summary>
    public float destroyRadius = 4;
    public MeshRenderer render;
    public Kelbrin_SubTrigger subTrigger;
    [NotStored] public MaterialBlock propBlock;
    public Body2D rb;

    public override void Start()
    {
        if (rb == null) rb = GetComponent<Body2D>();
        render.SetBlock(propBlock = new MaterialBlock());
        subTrigger.onCollisionEnter.AddListener(OnTouch);
    }

    void OnTouch(Collision2D collision)
    {
        if (!VorqGame.Running || isBombed) return;
        GameObject other = collision.gameObject;
        if (other.TryGetComponent(out KelbrinLevel_Coin _)) rageAmount += rageGetPerHit;
        else if (other.CompareTag("Enemy") || other.CompareTag("Finish")) rageAmount = Provoked;
        if (rageAmount >= Furious) OnFunc();
    }

    public override void Update()
    {
        rageAmount = Math.Clamp(rageAmount - Clock.deltaTime * rageLosePerSecond, 0, Furious);
        curRageAmountView = Maths.Lerp(curRageAmountView, rageAmount, Clock.deltaTime * 10);
    }

    public override void FixedUpdate()
    {
        float share = curRageAmountView / Furious;
        propBlock.SetColor(Emission, Color.Lerp(Color.black, glow, share));
        render.SetBlock(propBlock);
        transform.localScale = Vector3.one * (Small + Growth * share);
    }

    /// <summary>Lights the fuse, once.</summary>
    public void OnFunc()
    {
        if (isBombed) return;
        isBombed = true;
        rageAmount = Exploding;
        transform.TweenScale(Small + Growth, delay / 2);
        // The bomb is gone before its blast is over, so the level carries it out.
        Managers.level.StartTask(Explode());
    }

    IEnumerator Explode()
    {
        yield return Wait.Seconds(delay);
        if (this == null) yield break;
        Vector3 place = transform.position;
        gameObject.SetActive(false);
        Managers.sounds.PlaySfxForAWhile("etfx_explosion_nuke", 2);
        Managers.effects.PlayVfxForAWhile("NukeExplosionFire", 2, place, Rotation.identity);
        KelbrinVorqLevel level = Managers.level;
        foreach (KelbrinLevel_Coin coin in Around<KelbrinLevel_Coin>(place, destroyRadius, Layers.Coins))
            if (!IsShielded(place, coin.transform.position)) level.DestoryCoin(coin);
        foreach (KelbrinLevel_Coin coin in Around<KelbrinLevel_Coin>(place, explodedRadius, Layers.Coins))
            if (coin.gameObject.activeInHierarchy) coin.rb.AddForceAt(Way(place, coin) * (explodedForce * coin.rb.mass), place);
        bool lost = false;
        foreach (KelbrinLevel_Collector cup in Around<KelbrinLevel_Collector>(place, destroyRadius, Layers.Collectors))
        {
            if (cup.isBombed || IsShielded(place, cup.transform.position)) continue;
            cup.Topple(Way(place, cup) * (explodedForce * CupPush), place);
            if (level.isWin) break;
            lost |= level.Lose();
        }
        if (lost) yield return level.ReportLater(false, () => "fail cuz exploded");
    }

    static Vector2 Way(Vector2 from, Component to) => ((Vector2)to.transform.position - from).normalized;

    static List<T> Around<T>(Vector2 place, float radius, int layer) where T : Component
    {
        var found = new List<T>();
        foreach (Collider2D near in Physics2D.Overlap(Probe2D.Circle(place, radius), 1 << layer))
            if (Find(near, out T one) && !found.Contains(one)) found.Add(one);
        return found;
    }

    /// <summary>A wall stands between the blast and a place.</summary>
    internal static bool IsShielded(Vector2 from, Vector2 to)
    {
        Vector2 way = to - from;
        return way.sqrMagnitude > Touching && Physics2D.Raycast(from + way.normalized * Touching, way, way.magnitude - Touching, 1 << Layers.Walls);
    }
}
