namespace Engine;

/// <summary>Calls methods of its object, or of one component, by name. A call that was not reached is not made up for at a stop.</summary>
public class CallTrack : TimelineTrack<CallTrackClip, EngineObject>;
