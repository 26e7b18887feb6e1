namespace ZizedOzoziru.QoppGame;

/// <summary>Ends its object after a while.</summary>
public class DelayedDestroyController : Component
{
    /// <summary>It is about to.</summary>
    public bool bDoing;

    /// <summary>By itself, from its start on.</summary>
    public bool bWhenStart;

    /// <summary>Seconds.</summary>
    public float destroyDelay = 2.5f;

    public override void Start()
    {
        if (bWhenStart) DelayDestroy(destroyDelay);
    }

    /// <summary>The first delay counts.</summary>
    public void DelayDestroy(float delayTime)
    {
        if (bDoing) return;
        (bDoing, destroyDelay) = (true, delayTime);
        Destroy(gameObject, delayTime);
    }
}
