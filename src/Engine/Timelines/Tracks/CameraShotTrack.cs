namespace Engine;

/// <summary>Shots of a scene: each clip takes the camera to a rig. Bound to the brain of the camera.</summary>
public class CameraShotTrack : TimelineTrack<CameraShotTrackClip, CameraBrain>;
