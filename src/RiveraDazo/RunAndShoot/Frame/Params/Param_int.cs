/*
 * Carries a whole number for GetInt; asking for another kind throws.
 */
namespace RunAndShootEnter.Params;

public class Param_int(int val) : AbsParams<int>(val)
{
    public override int GetInt() => mVal;
}
