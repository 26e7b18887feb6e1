namespace Engine;

/// <summary>Its clips switch objects on, each its own, and play their directors.</summary>
public class ControlTrack : TimelineTrack<ControlTrackClip>;
