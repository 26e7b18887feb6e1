using System.Collections;
using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>A coin. A grey one is worth nothing until a bright one touches it.</summary>
public class KelbrinLevel_Coin : KelbrinLevel_Base
{
    /// <summary>Squared speed, and degrees a second, below which it counts as still.</summary>
    const float Still = 1;

    /// <summary>So much stillness makes it sleep, and so little is left when it wakes.</summary>
    const float AsleepAt = 10, AwakeAt = 0.5f;

    const float Shove = 10;

    /// <summary>The cup that holds it.</summary>
    [NotStored] public KelbrinLevel_Collector collector;
    [NotStored] public bool isCollected, isSleeping;

    /// <summary>It has left play, or is about to vanish.</summary>
    [NotStored] public bool isOut;

    /// <summary>Grey.</summary>
    public bool isInActive;
    public Body2D rb;
    public MeshRenderer render;

    /// <summary>Bright and grey.</summary>
    public Material _mat1, _mat2;
    [NotStored] public float sleepTimer;

    /// <summary>From its middle to the edge of neighbours that it wakes.</summary>
    public float activeRaius = 0.5f;

    /// <summary>As new, for another use.</summary>
    public void OnGen()
    {
        isCollected = isSleeping = isOut = isInActive = false;
        collector = null;
        sleepTimer = 0;
        rb.kind = BodyKind.Dynamic;
        render.sharedMaterial = _mat1;
    }

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        if (!Meet(collision, out KelbrinLevel_Coin other) || !isInActive || other.isInActive) return;
        SetAsInActive(false, false, false);
        ContactPoint2D at = collision.contacts[0];
        rb.AddForceAt(at.normal * Shove, at.point);
        other.rb.AddForceAt(at.normal * -Shove, at.point);
    }

    // Two that fell side by side touched before one of them was collected.
    public override void OnCollisionStay2D(Collision2D collision) => Meet(collision, out _);

    /// <summary>Another coin joins this one in its cup.</summary>
    bool Meet(Collision2D collision, out KelbrinLevel_Coin other)
    {
        other = null;
        if (!VorqGame.Running || isOut || !collision.gameObject.CompareTag("Coin") || !collision.gameObject.TryGetComponent(out other)) return false;
        if (isCollected && !other.isCollected && !other.isOut && collector.Holds(other)) collector.Collect(other);
        return true;
    }

    public override void FixedUpdate()
    {
        // Sleeping coins are lost ones. While a pin can still free them, the player may think as long as they like.
        if (!VorqGame.Running || isOut || Managers.level.canMoveOn) return;
        float motion = MathF.Max(rb.velocity.sqrMagnitude, rb.angularVelocity);
        if (motion < Still)
        {
            sleepTimer += (1 - motion) * Clock.fixedDeltaTime;
            if (sleepTimer <= AsleepAt) return;
            SetSleep(true);
            sleepTimer = 0;
        }
        else if (!isSleeping) sleepTimer = 0;
        else if ((sleepTimer -= Clock.fixedDeltaTime) < AwakeAt)
        {
            SetSleep(false);
            sleepTimer = 0;
        }
    }

    /// <param name="bo">Grey, or bright.</param>
    /// <param name="fromGen">It was made so, and nobody hears of it.</param>
    /// <param name="fromNear">Kept for callers that say so.</param>
    public void SetAsInActive(bool bo, bool fromGen, bool fromNear)
    {
        if (isInActive == bo) return;
        isInActive = bo;
        render.sharedMaterial = bo ? _mat2 : _mat1;
        if (bo)
        {
            if (fromGen && gameObject.activeInHierarchy) StartTask(Settle());
            return;
        }
        if (!fromGen && gameObject.activeInHierarchy) StartTask(Ring());
        ActiveNear();
    }

    IEnumerator Settle()
    {
        rb.kind = BodyKind.Dynamic;
        yield return Wait.Seconds(1);
        for (int i = 0; i < 3; i++) yield return null;
        rb.velocity = Vector2.zero;
        rb.angularVelocity = 0;
    }

    static IEnumerator Ring()
    {
        yield return Wait.Seconds(Chance.Range(0, 0.15f));
        Managers.sounds.PlaySfxForAWhile(string.Format("BallActivate-00{0}", Chance.Range(1, 5)), 1);
    }

    /// <summary>Wakes the grey coins around, which wake theirs.</summary>
    public void ActiveNear()
    {
        foreach (Collider2D near in Physics2D.Overlap(Probe2D.Circle(transform.position, activeRaius), 1 << Layers.Coins))
            if (near.tag == "Coin" && near.TryGetComponent(out KelbrinLevel_Coin coin) && coin != this && coin.isInActive) coin.SetAsInActive(false, false, true);
    }

    /// <summary>It falls out of play. What was collected is not lost by that.</summary>
    /// <param name="disable">Give it back, too.</param>
    public void SetOut(bool disable)
    {
        if (isOut) return;
        if (isCollected)
        {
            Managers.level.DestoryCollectedCoin(this, false);
            return;
        }
        Leave();
        if (disable) VorqGame.ReturnObject(gameObject);
        Managers.level.CoinOut(this);
    }

    /// <summary>No longer in play, and so not asleep either: it must not count twice.</summary>
    internal void Leave()
    {
        SetSleep(false);
        isOut = true;
    }

    public void SetSleep(bool sleep)
    {
        if (isCollected || isSleeping == sleep) return;
        isSleeping = sleep;
        if (sleep) Managers.level.CoinSleep(this);
        else Managers.level.CoinAwake(this);
    }

    public void OnCollectedChange(bool c)
    {
        if (c) SetSleep(false);
        isCollected = c;
    }
}
