namespace Ostrel.Base;

/// <summary>A received packet as scripts may pass it on.</summary>
[ScriptSlots]
public class SocketMessageReceived(ushort packetId, byte[] data, ushort dataSize) : System.EventArgs
{
    public ushort PacketID = packetId;
    public byte[] Message = data;
    public ushort Length = dataSize;
}
