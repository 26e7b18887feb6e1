namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Network.RPC;

/// <summary>The bits that say what a message's body is. (The name is fixed: protocol type.)</summary>
public static class ProtocalType
{
    public const byte JSON = 1;
    public const byte PROTOBUF = 2;

    /// <summary>Compressed as well.</summary>
    public const byte LZ4 = 4;
}
