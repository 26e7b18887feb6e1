using System.Buffers.Binary;

namespace Ostrel.Base;

/// <summary>One message between client and game server, and the numbers of the wire format.</summary>
[ScriptSlots]
public class NetData
{
    /// <summary>Incoming messages with an action below this carry an id.</summary>
    public static readonly int MAX_ACTION_MODULE_MSG = 400;
    public static readonly int MESSAGE_HEAD_LEN = 8;
    public static readonly int MESSAGE_LENFIELD_LEN = 2;

    /// <summary>Chunks are shorter than this; one of exactly one byte less means that the message goes on.</summary>
    public static readonly int MAX_NET_PACKAGE_SIZE = 0x4000;
    public static readonly int FLAG_COMBIN = 1;
    public static readonly uint COMBIN_SEND_PADDING = 0xBADDBADD;
    public static readonly int COMBIN_SEND_PADDING_LEN = 4;
    public static readonly int ACTIONMSG_UID_LEN = 4;

    public byte m_srcEndPoint, m_dstEndPoint;
    public ushort m_keyModule;
    public uint m_keyAction, m_sid;
    uint m_nClassID;

    /// <summary>Outgoing: the whole message. Incoming: what follows the head.</summary>
    public QueueNode<ByteData> Data { get; set; }

    public void BuildMessage(byte srcEndPoint, byte dstEndPoint, ushort keyModule, uint keyAction, byte[] messageBuffer)
    {
        m_srcEndPoint = srcEndPoint;
        m_dstEndPoint = dstEndPoint;
        m_keyModule = keyModule;
        m_keyAction = keyAction;
        m_sid = 0;
        Data ??= new QueueNode<ByteData>();
        ByteData buffer = Data.item ??= new ByteData();
        buffer.nLen = messageBuffer.Length + MESSAGE_HEAD_LEN;
        if (buffer.data is null || buffer.data.Length < buffer.nLen) buffer.data = new byte[buffer.nLen];
        buffer.data[0] = srcEndPoint;
        buffer.data[1] = dstEndPoint;
        int at = 2;
        Push(keyModule, 2, ref at, buffer.data);
        Push(keyAction, 4, ref at, buffer.data);
        messageBuffer.CopyTo(buffer.data, at);
    }

    public void ParseData(byte[] data, int len, int offset, MemPool pool)
    {
        ReadOnlySpan<byte> message = data.AsSpan(offset, len - offset);
        m_srcEndPoint = message[0];
        m_dstEndPoint = message[1];
        m_keyModule = BinaryPrimitives.ReadUInt16LittleEndian(message[2..]);
        m_keyAction = BinaryPrimitives.ReadUInt32LittleEndian(message[4..]);
        m_sid = 0;
        int head = MESSAGE_HEAD_LEN;
        if (m_keyAction < MAX_ACTION_MODULE_MSG)
        {
            if (message.Length >= head + ACTIONMSG_UID_LEN)
            {
                m_sid = BinaryPrimitives.ReadUInt32LittleEndian(message[head..]);
                head += ACTIONMSG_UID_LEN;
            }
            else
                Log.Warning(string.Format("协议进行Action类型解析失败: {0}。将当作普通协议处理。Module={1}, ID={2}", "the message has only " + message.Length + " bytes", m_keyModule, m_keyAction));
        }
        ReadOnlySpan<byte> payload = message[head..];
        // A record that is used again keeps a small buffer.
        int room = Data?.item.data.Length ?? -1;
        if (room < payload.Length || room > MemPool.MAX_SIZE) Data = pool.Aloc(payload.Length);
        payload.CopyTo(Data.item.data);
        Data.item.nLen = payload.Length;
    }

    /// <summary>Records keep their buffer for the next message.</summary>
    public void Release(MemPool pool) { }

    public void SetClassID(uint nID) => m_nClassID = nID;
    public uint GetClassID() => m_nClassID;

    /// <summary>Writes the low bytes of a number, the lowest first.</summary>
    public byte[] Push(ushort v, int count, ref int destIndex, byte[] dest) => Push((uint)v, count, ref destIndex, dest);

    public byte[] Push(uint v, int count, ref int destIndex, byte[] dest)
    {
        for (int i = 0; i < count; i++) dest[destIndex++] = (byte)(v >> 8 * i);
        return dest;
    }
}
