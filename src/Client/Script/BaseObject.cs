/*
 * Puts an object into the frame loop's lists for fixed, normal and late updates and takes it out
 * once nothing is left to run. The Set methods and StartFrameUpdate join a list through
 * RegisterUpdateEvent, and the three phase methods run the stored function or leave the list if
 * they find no work. m_IsUpdating and m_IsDestroyed together put off the clean-up when Dispose is
 * called from within a phase.
 */
using Ostrel.Common;

namespace Ostrel.Script;

/// <summary>
/// A script's object that wants to run code in phases of the frame or after a delay. While it has nothing to do it costs
/// nothing.
/// </summary>
[ScriptSlots]
public partial class BaseObject : IDisposable
{
    bool m_IsDestroyed, m_IsUpdating, m_IsNeedFrameUpdate;
    /// <summary>
    /// One bit per list the object has joined. Registering and unregistering rely on it to ignore
    /// repeats.
    /// </summary>
    UPDATE_FLAG m_UpdateFlag;
    Action<float> m_FixedUpdateTimer, m_UpdateTimer;
    Action m_LateUpdateTimer;

    /// <summary>Seconds on the object's own clock, which stands still while it is in no list.</summary>
    float m_LastTime;

    public virtual void FixedUpdate(float fixedDeltaTime)
    {
        if (m_IsDestroyed)
        {
            ClearAllUpdateTimers();
            return;
        }
        // While this is set, Dispose only marks the object, so the function and the timer queue in
        // use aren't taken away mid-call.
        m_IsUpdating = true;
        if (m_FixedUpdateTimer is not null) Guard.Run(m_FixedUpdateTimer, fixedDeltaTime);
        else UnregisterUpdateEvent(UPDATE_FLAG.UPDATE_FLAG_FIXEDUPDATE, TRIGGER_TYPE.TRIGGER_TYPE_FIXEDUPDATE);
        m_IsUpdating = false;
    }

    public virtual void Update(float deltaTime)
    {
        if (m_IsDestroyed)
        {
            ClearAllUpdateTimers();
            return;
        }
        m_IsUpdating = true;
        // The clock moves before anything runs: at 2.0 with a deltaTime of 0.5, RunTimers gets
        // 2.5.
        m_LastTime += deltaTime;
        if (m_UpdateTimer is not null) Guard.Run(m_UpdateTimer, deltaTime);
        RunTimers(m_LastTime);
        // A function, waiting timers or StartFrameUpdate can each need this list. Tested after the
        // calls, as they may have added or removed work.
        if (m_UpdateTimer is null && m_TimerQueue is not { Count: > 0 } && !m_IsNeedFrameUpdate)
            UnregisterUpdateEvent(UPDATE_FLAG.UPDATE_FLAG_UPDATE, TRIGGER_TYPE.TRIGGER_TYPE_UPDATE);
        m_IsUpdating = false;
    }

    public virtual void LateUpdate()
    {
        if (m_IsDestroyed)
        {
            ClearAllUpdateTimers();
            return;
        }
        m_IsUpdating = true;
        if (m_LateUpdateTimer is not null) Guard.Run(m_LateUpdateTimer);
        else UnregisterUpdateEvent(UPDATE_FLAG.UPDATE_FLAG_LATEDUPDATE, TRIGGER_TYPE.TRIGGER_TYPE_LATEDUPDATE);
        m_IsUpdating = false;
    }

    /// <summary>Ends the object. Asked for inside one of its own calls, it lets go of its functions and timers at its next one.</summary>
    public virtual void Dispose()
    {
        if (!m_IsUpdating) ClearAllUpdateTimers();
        m_IsDestroyed = true;
        GC.SuppressFinalize(this);
    }

    /// <summary>Kept: no function also stops the object's timers, until one is added.</summary>
    public void SetUpdateTimer(Action<float> func)
    {
        // With a function set, this leaves the list and a new function joins it again. With none
        // set, Drop returns at once and the registration stays as it was.
        Drop(ref m_UpdateTimer, UPDATE_FLAG.UPDATE_FLAG_UPDATE, TRIGGER_TYPE.TRIGGER_TYPE_UPDATE);
        m_UpdateTimer = func;
        if (func is not null) RegisterUpdateEvent(UPDATE_FLAG.UPDATE_FLAG_UPDATE, TRIGGER_TYPE.TRIGGER_TYPE_UPDATE);
    }

    public void SetFixedUpdateTimer(Action<float> func)
    {
        Drop(ref m_FixedUpdateTimer, UPDATE_FLAG.UPDATE_FLAG_FIXEDUPDATE, TRIGGER_TYPE.TRIGGER_TYPE_FIXEDUPDATE);
        m_FixedUpdateTimer = func;
        if (func is not null) RegisterUpdateEvent(UPDATE_FLAG.UPDATE_FLAG_FIXEDUPDATE, TRIGGER_TYPE.TRIGGER_TYPE_FIXEDUPDATE);
    }

    public void SetLateUpdateTimer(Action func)
    {
        Drop(ref m_LateUpdateTimer, UPDATE_FLAG.UPDATE_FLAG_LATEDUPDATE, TRIGGER_TYPE.TRIGGER_TYPE_LATEDUPDATE);
        m_LateUpdateTimer = func;
        if (func is not null) RegisterUpdateEvent(UPDATE_FLAG.UPDATE_FLAG_LATEDUPDATE, TRIGGER_TYPE.TRIGGER_TYPE_LATEDUPDATE);
    }

    /// <summary>Keeps the object's clock running without a function or a timer.</summary>
    public void StartFrameUpdate()
    {
        m_IsNeedFrameUpdate = true;
        RegisterUpdateEvent(UPDATE_FLAG.UPDATE_FLAG_UPDATE, TRIGGER_TYPE.TRIGGER_TYPE_UPDATE);
    }

    public void ClearAllUpdateTimers()
    {
        Drop(ref m_LateUpdateTimer, UPDATE_FLAG.UPDATE_FLAG_LATEDUPDATE, TRIGGER_TYPE.TRIGGER_TYPE_LATEDUPDATE);
        Drop(ref m_UpdateTimer, UPDATE_FLAG.UPDATE_FLAG_UPDATE, TRIGGER_TYPE.TRIGGER_TYPE_UPDATE);
        Drop(ref m_FixedUpdateTimer, UPDATE_FLAG.UPDATE_FLAG_FIXEDUPDATE, TRIGGER_TYPE.TRIGGER_TYPE_FIXEDUPDATE);
        // Drop left the update list only if a function was set, so timers or StartFrameUpdate
        // alone need this. It reads m_TimerQueue and so comes before that is set to null.
        if (m_TimerQueue is not null || m_IsNeedFrameUpdate) UnregisterUpdateEvent(UPDATE_FLAG.UPDATE_FLAG_UPDATE, TRIGGER_TYPE.TRIGGER_TYPE_UPDATE);
        if (m_TimerQueue is not null) ms_TimerQueuePool.Release(m_TimerQueue);
        m_TimerQueue = null;
        m_UpdateFlag = 0;
    }

    void Drop<T>(ref T timer, UPDATE_FLAG flag, TRIGGER_TYPE type) where T : class
    {
        if (timer is null) return;
        UnregisterUpdateEvent(flag, type);
        timer = null;
    }

    public void RegisterUpdateEvent(UPDATE_FLAG flag, TRIGGER_TYPE type)
    {
        // The update list serves several needs, so a second request must not enter the object
        // twice.
        if ((m_UpdateFlag & flag) != 0) return;
        // Thrown before the bit is set, so the object doesn't count as registered and a later try
        // can still succeed.
        if (ObjectManager.Instance is null) throw new InvalidOperationException("No frame loop runs, so nothing can be called each frame");
        m_UpdateFlag |= flag;
        ObjectManager.Instance.RegisterTrigger(type, this);
    }

    public void UnregisterUpdateEvent(UPDATE_FLAG flag, TRIGGER_TYPE type)
    {
        if ((m_UpdateFlag & flag) == 0) return;
        m_UpdateFlag &= ~flag;
        // Without a manager the bit still falls, so clean-up also works when no loop is left.
        ObjectManager.Instance?.UnregisterTrigger(type, this);
    }
}
