namespace KnifeKing;

/// <summary>Comes down with its spikes, stays a moment and goes up again: who jumps looks up first.</summary>
public class Press : Component
{
    /// <summary>Shares of its time at which it is down, begins to rise, and is up.</summary>
    const float Down = 0.08f, Rises = 0.35f, Up = 0.5f;

    /// <summary>Metres that it rises, and seconds from one descent to the next.</summary>
    public float lift = 3.8f, seconds = 4;

    /// <summary>Share of its time that is over at the first tap.</summary>
    public float phase;

    /// <summary>Where it comes down to: shown from a moment before it comes down until it is up again.</summary>
    public GameObject warning;

    /// <summary>Seconds of that moment.</summary>
    const float Ahead = 0.6f;

    Vector3 lowest;
    float time;

    public override void Awake()
    {
        lowest = transform.localPosition;
        Place();
    }

    public override void FixedUpdate()
    {
        if (!KnifeKingLevelEnter.Ins.hasBegun) return;
        time += Clock.deltaTime;
        Place();
    }

    void Place()
    {
        transform.localPosition = lowest + Vector3.up * HeightIn(0);
        warning.SetActive(HeightIn(0) < lift || HeightIn(Ahead) < lift);
    }

    /// <summary>Metres above its lowest place, so many seconds from now.</summary>
    public float HeightIn(float later)
    {
        float share = (phase + (time + later) / seconds) % 1;
        return lift * (share < Down ? 1 - share / Down : Math.Clamp((share - Rises) / (Up - Rises), 0, 1));
    }
}
