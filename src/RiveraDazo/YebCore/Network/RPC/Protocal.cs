namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Network.RPC;

/// <summary>What a connection tells of itself. (The name is fixed: protocol.)</summary>
public static class Protocal
{
    public const int CONNECT = 101;
    public const int EXCEPTION = 102;
    public const int DISCONNECT = 103;
}
