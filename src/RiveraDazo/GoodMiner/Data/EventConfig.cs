/*
 * Defines events whose class is the whole message, except for DieEvent, which has a payload.
 * DataManager sends the money, prop and hook ones after storing the new value, so handlers read it
 * there.
 */
using Quenmoor;

namespace GoodMiner;

/// <summary>What changes in the player's data.</summary>
public static class EventConfig
{
    public class RefreshMoneyEvent : BaseEvent;
    public class RefreshPropEvent : BaseEvent;
    public class RefreshHookCountEvent : BaseEvent;
    public class RefreshLevelEvent : BaseEvent;
    public class RefreshLucklySpinCountEvent : BaseEvent;
    public class GameWinEvent : BaseEvent;

    public class DieEvent : BaseEvent
    {
        public object content;
    }
}
