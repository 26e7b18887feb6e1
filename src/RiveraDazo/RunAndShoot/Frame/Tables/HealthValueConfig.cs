namespace RunAndShootEnter;

/// <summary>The hero's hit points by their level.</summary>
public class HealthValueConfig : RowTable<HealthValueInfo>
{
    public List<HealthValueInfo> _infos;
    protected override ref List<HealthValueInfo> rows => ref _infos;
}
