using System.Collections;

namespace PimzoParkInc;

/// <summary>Switches its object off some seconds after each time it was switched on.</summary>
public class TimedDisabler : Component
{
    public float seconds = 1;

    public override void OnEnable() => StartTask(Disable());

    IEnumerator Disable()
    {
        yield return Wait.Seconds(seconds);
        gameObject.SetActive(false);
    }
}
