namespace RunAndShootEnter;

/// <summary>The hero's power by its level.</summary>
public class DamageGrowthConfig : RowTable<DamageGrowthInfo>
{
    public List<DamageGrowthInfo> _infos;
    protected override ref List<DamageGrowthInfo> rows => ref _infos;
}
