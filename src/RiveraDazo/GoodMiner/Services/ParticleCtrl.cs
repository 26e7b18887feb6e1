namespace GoodMiner;

/// <summary>Lets an effect play once, and tells when it is over.</summary>
public class ParticleCtrl : Component
{
    public Action<object> stopCallBack;
    public object param;

    public override void Start()
    {
        var particles = GetComponent<ParticleSystem>();
        particles.loop = false;
        particles.stopped.AddListener(() => stopCallBack?.Invoke(param));
    }
}
