/*
 * Gives RowTable its list of bodies by reference, so that the base class works on the very field
 * _infos.
 */
namespace RunAndShootEnter;

/// <summary>The hero's bodies.</summary>
public class PlayerModeConfig : RowTable<PlayerModeInfo>
{
    public List<PlayerModeInfo> _infos;
    protected override ref List<PlayerModeInfo> rows => ref _infos;
}
