namespace RiveraDazo.ModeControlCommon;

public static class LuaCallCSharpUtil
{
    /// <summary>Spares scripts a vector for each call.</summary>
    public static void SetVelocity(Body rigidbody, float x, float y, float z) => rigidbody.velocity = new Vector3(x, y, z);
}
