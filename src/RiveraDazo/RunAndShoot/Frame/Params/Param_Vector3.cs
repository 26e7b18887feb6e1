/*
 * Carries a vector for GetVector3; asking for another kind throws.
 */
namespace RunAndShootEnter.Params;

public class Param_Vector3(Vector3 val) : AbsParams<Vector3>(val)
{
    public override Vector3 GetVector3() => mVal;
}
