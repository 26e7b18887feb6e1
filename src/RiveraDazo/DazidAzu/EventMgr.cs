namespace DazidAzu;

/// <summary>What happens in the race, for the panels that show it. They add and remove themselves.</summary>
public class EventMgr : Singleton<EventMgr>
{
    /// <summary>Shows or hides the finger at the slider.</summary>
    public Action<bool> EvtFinger;
    public Action<EvtTimerUpdate> EvtTimer;

    /// <summary>Levels of others may raise these two; this game's own don't.</summary>
    public Action<bool> EvtScaleTips;
    public Action<PauseGame> EvtPauseGame;

    /// <summary>The rival is there first.</summary>
    public Action<bool> EvtAiSucc;
}
