namespace Engine;

/// <summary>Plays sounds through a source.</summary>
public class SoundTrack : TimelineTrack<SoundTrackClip, SoundSource>;
