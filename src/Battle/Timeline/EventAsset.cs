/// <summary>An event's settings in a file of their own.</summary>
public class EventAsset : TimelineConfig<EventBehaviour>;
