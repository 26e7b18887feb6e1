namespace Engine;

/// <summary>Its clips switch objects on and play their directors and particles.</summary>
public class ControlTrack : TimelineTrack<ControlTrackClip>;
