namespace RunAndShootEnter;

/// <summary>What can trail behind the hero's hands.</summary>
public class TrailConfig : RowTable<TrailInfo>
{
    public List<TrailInfo> _infos;
    protected override ref List<TrailInfo> rows => ref _infos;
}
