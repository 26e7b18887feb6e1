namespace Engine;

/// <summary>Plays recorded movements on an animator's figure. They win while they last; the animator goes on underneath.</summary>
public class AnimatorTrack : TimelineTrack<AnimatorTrackClip, Animator>;
