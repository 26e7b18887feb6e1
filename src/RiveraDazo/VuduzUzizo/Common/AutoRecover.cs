namespace vuskVuduzUzizo.Scripts;

/// <summary>Hands an effect back to the pool when it has ended.</summary>
public class AutoRecover : Component
{
    public Action<ParticleSystem> Callback;

    /// <summary>Where its template has it.</summary>
    Vector3 place;

    public override void Awake()
    {
        place = transform.localPosition;
        GetComponent<ParticleSystem>().stopped.AddListener(OnStopped);
    }

    void OnStopped()
    {
        if (!isActiveAndEnabled) return;
        var ended = GetComponent<ParticleSystem>();
        Callback?.Invoke(ended);
        transform.localPosition = place;
        Pool.Instance.Push(gameObject);
        ParticleMgr.Instance.Remove(ended);
    }
}
