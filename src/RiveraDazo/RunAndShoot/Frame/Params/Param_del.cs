/*
 * Carries a callback; GetDel hands it over without calling it.
 */
namespace RunAndShootEnter.Params;

public class Param_del(Action val) : AbsParams<Action>(val)
{
    public override Action GetDel() => mVal;
}
