/// <summary>Colours cards that the director knows by name.</summary>
public class PlayableColorTrack : TimelineTrack<PlayableColorAsset>;
