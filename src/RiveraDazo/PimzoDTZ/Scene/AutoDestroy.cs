using System.Collections;

namespace vuskPimzoDTZEnter;

/// <summary>Its object goes after some seconds.</summary>
public class AutoDestroy : Component
{
    /// <summary>Only switched off: for what comes from the pool.</summary>
    public bool onlyDisactive;
    public float destroyAfterTime = 3;

    public void Init(float delay) => destroyAfterTime = delay;

    public override void OnEnable() => StartTask(DisableCo());

    IEnumerator DisableCo()
    {
        // Until then the time may still be set.
        yield return null;
        yield return Wait.Seconds(destroyAfterTime);
        if (onlyDisactive) gameObject.SetActive(false);
        else Destroy(gameObject);
    }
}
