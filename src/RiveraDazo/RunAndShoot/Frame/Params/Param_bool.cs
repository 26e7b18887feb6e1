/*
 * Carries a flag for GetBool; the inherited getters for other kinds throw.
 */
namespace RunAndShootEnter.Params;

public class Param_bool(bool val) : AbsParams<bool>(val)
{
    public override bool GetBool() => mVal;
}
