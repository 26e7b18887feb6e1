namespace Engine;

/// <summary>Shots of a scene: each clip takes the camera to a rig. Bound to what moves the camera.</summary>
public class CameraShotTrack : TimelineTrack<CameraShotTrackClip, Component>;
