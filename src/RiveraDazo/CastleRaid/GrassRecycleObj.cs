namespace CastleRaid;

/// <summary>Brings its object back to the pool some time after it was lent.</summary>
public class GrassRecycleObj : Component
{
    /// <summary>Under which the pool keeps it.</summary>
    public string Name = "";

    /// <summary>In seconds; 0 waits for somebody to hand it back.</summary>
    public float DelayRecycleTime;

    public override void Start() => PreRecycle();

    /// <summary>The time begins anew.</summary>
    public void PreRecycle()
    {
        CancelCalls(nameof(Recycle));
        if (DelayRecycleTime > 0) CallLater(nameof(Recycle), DelayRecycleTime);
    }

    void Recycle() => GrassObjectPool.Me.SetObj(Name, gameObject);
}
