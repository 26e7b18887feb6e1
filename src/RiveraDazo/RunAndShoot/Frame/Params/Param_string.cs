/*
 * Carries a text for GetString; other getters throw, without converting it.
 */
namespace RunAndShootEnter.Params;

public class Param_string(string val) : AbsParams<string>(val)
{
    public override string GetString() => mVal;
}
