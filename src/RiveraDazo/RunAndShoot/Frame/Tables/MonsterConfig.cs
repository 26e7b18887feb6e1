/*
 * Serves monster rows by index through the lookup inherited from RowTable.
 */
namespace RunAndShootEnter;

/// <summary>All kinds of monsters.</summary>
public class MonsterConfig : RowTable<MonsterInfo>
{
    public List<MonsterInfo> _infos;
    /// <summary>
    /// By ref, RowTable can put a new list into this field when it is null.
    /// </summary>
    protected override ref List<MonsterInfo> rows => ref _infos;
}
