namespace BrickRunnerEnter;

/// <summary>What the <see cref="EventManager"/> tells. The delete area comes and goes with a board that is dragged.</summary>
public enum EventKey { EventNone, EventLanguageChange, EventLoadAssetBundle, EventUpdateLoadProgress, EventShowDel, EventHideDel, EventFreshRedPacket }
