namespace vuskVuduzUzizo.Scripts;

/// <summary>Hands an effect back to the pool when it has ended.</summary>
public class AutoRecover : Component
{
    public Action<ParticleSystem> Callback;

    public override void Awake() => GetComponent<ParticleSystem>().stopped.AddListener(OnStopped);

    void OnStopped()
    {
        if (!isActiveAndEnabled) return;
        var ended = GetComponent<ParticleSystem>();
        Callback?.Invoke(ended);
        Pool.Instance.Push(gameObject);
        ParticleMgr.Instance.Remove(ended);
    }
}
