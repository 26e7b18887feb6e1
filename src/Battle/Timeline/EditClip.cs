/// <summary>A clip whose settings may come from a file. It plays nothing by itself.</summary>
public class EditClip<T, ConfigAsset> : ClipAsset where T : TimelineBehaviour, iEditClip, new() where ConfigAsset : TimelineConfig<T>
{
    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner) => null;

    public virtual T Template { get; set; }

    public virtual string GroupId() => "default";

    public string ConfigId { get => Template.configId; set => Template.configId = value; }
}
