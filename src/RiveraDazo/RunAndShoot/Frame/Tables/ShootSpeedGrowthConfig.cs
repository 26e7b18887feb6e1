namespace RunAndShootEnter;

/// <summary>Loaded like the others, and read by nobody: how fast the hero shoots is up to his gun.</summary>
public class ShootSpeedGrowthConfig : RowTable<ShootSpeedGrowthInfo>
{
    public List<ShootSpeedGrowthInfo> _infos;
    protected override ref List<ShootSpeedGrowthInfo> rows => ref _infos;
}
