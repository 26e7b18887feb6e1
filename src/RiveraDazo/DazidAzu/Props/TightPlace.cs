namespace DazidAzu;

/// <summary>Before bars: who stands there for a while is shown how to get through.</summary>
public class TightPlace : Component
{
    /// <summary>In seconds.</summary>
    const float Patience = 1.5f;

    float entered;

    /// <summary>The rival knows how.</summary>
    public override void Start() => gameObject.SetActive(!GetComponentInParent<DazidAzuMgr>().IsAi);

    public override void OnTriggerEnter(Collider other)
    {
        if (other.tag == "Player") entered = Clock.time;
    }

    public override void OnTriggerStay(Collider other)
    {
        if (other.tag == "Player" && Clock.time - entered > Patience) EventMgr.Instance.EvtFinger?.Invoke(true);
    }

    public override void OnTriggerExit(Collider other)
    {
        if (other.tag == "Player") EventMgr.Instance.EvtFinger?.Invoke(false);
    }
}
