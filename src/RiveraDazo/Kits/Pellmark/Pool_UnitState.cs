/*
 * Pool_UnitList writes this mark and ignores a returned unit that is not at Work.
 */
namespace Pellmark.Pool;

public class Pool_UnitState
{
    public Pool_Type InPool { get; set; }
}
