using System.Collections;

namespace WeaponStormEnter;

/// <summary>Things that happen after some seconds of game time.</summary>
public class DelayProxy : Singleton<DelayProxy>
{
    public IEnumerator CoDelay(Action action, float seconds) => CoDelegator.After(seconds, action);

    /// <summary>Starts it. What it gives back can stop it; beginning anew and closing stop all.</summary>
    public static RunningTask Later(float seconds, Action action) => CoDelegator.Coroutine(Instance.CoDelay(action, seconds));
}
