/*
 * Gives RowTable its list of guns by reference, so that the base class works on the very field
 * _infos.
 */
namespace RunAndShootEnter;

/// <summary>All guns.</summary>
public class GunConfig : RowTable<GunInfo>
{
    public List<GunInfo> _infos;
    protected override ref List<GunInfo> rows => ref _infos;
}
