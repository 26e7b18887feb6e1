/*
 * Carries any object for Getobject; the caller must cast it back.
 */
namespace RunAndShootEnter.Params;

public class Param_object(object val) : AbsParams<object>(val)
{
    public override object Getobject() => mVal;
}
