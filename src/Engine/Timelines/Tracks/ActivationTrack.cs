namespace Engine;

/// <summary>Its object is switched on while a clip lasts, and off between the clips.</summary>
public class ActivationTrack : TimelineTrack<ActivationTrackClip, GameObject>;
