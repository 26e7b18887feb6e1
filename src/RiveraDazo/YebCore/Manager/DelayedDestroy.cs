using System.Collections;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Extension;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <summary>Gives its object back to the pool of its template after some seconds of game time.</summary>
public class DelayedDestroy : Component
{
    /// <summary>Whether it begins by itself.</summary>
    public bool bWhenStart;
    public float destroyDelay = 2.5f;

    RunningTask _delayEnumerator;

    public override void Start()
    {
        if (bWhenStart) DelayDestroy(destroyDelay);
    }

    /// <summary>While it waits already, the first time holds.</summary>
    public void DelayDestroy(float delayTime)
    {
        // A wait ends with its object's being switched off, as when something else gave it back.
        if (_delayEnumerator is { isDone: false }) return;
        destroyDelay = delayTime;
        _delayEnumerator = StartTask(Delay());
    }

    IEnumerator Delay()
    {
        yield return Wait.Seconds(destroyDelay);
        _delayEnumerator = null;
        gameObject.Recycle(false);
    }

    public void StopDestroy()
    {
        StopTask(_delayEnumerator);
        _delayEnumerator = null;
    }

    public override void OnDestroy() => StopDestroy();
}
