public static unsafe class LuaArrAccessUtil
{
    /// <summary>What jobs work on: element j is the script's t[j + 1]. For tables of LuaJIT only.</summary>
    public static nint GetCArray(LuaArrAccess access) => access.GetArrayPtr() + sizeof(LuaJitTValue);
}
