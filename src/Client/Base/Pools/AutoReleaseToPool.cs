using System.Collections;

namespace Ostrel.Base;

/// <summary>Gives its object back some time after it was enabled.</summary>
[ScriptSlots]
public class AutoReleaseToPool : Component
{
    /// <summary>In seconds of game time.</summary>
    public float m_Delay;
    bool m_isInDelayRelease;

    public override void OnEnable()
    {
        if (m_isInDelayRelease) return;
        m_isInDelayRelease = true;
        CallLater(nameof(AutoRelease), m_Delay);
    }

    public void AutoRelease()
    {
        m_isInDelayRelease = false;
        GameObjectPool.Release(gameObject);
    }
}
