/// <summary>Shows things from the pool of effects.</summary>
public class PlayablePrefabTrack : TimelineTrack<PlayablePrefabAsset>;
