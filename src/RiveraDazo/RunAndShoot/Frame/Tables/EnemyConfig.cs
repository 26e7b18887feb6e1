namespace RunAndShootEnter;

/// <summary>Whom a boss can call.</summary>
public class EnemyConfig : RowTable<EnemyInfo>
{
    public List<EnemyInfo> _infos;
    protected override ref List<EnemyInfo> rows => ref _infos;
}
