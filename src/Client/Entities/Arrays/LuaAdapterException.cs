/// <summary>
/// Thrown by LuaJitArrAccess.AutoDetectArch when the sample table reads back wrongly.
/// </summary>
public class LuaAdapterException(string message) : Exception(message);
