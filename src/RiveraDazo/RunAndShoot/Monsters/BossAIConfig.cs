namespace RunAndShootEnter;

/// <summary>The waves that a boss calls.</summary>
public class BossAIConfig : RowTable<AttackInfo>
{
    public List<AttackInfo> _attackInfos;
    protected override ref List<AttackInfo> rows => ref _attackInfos;
}
