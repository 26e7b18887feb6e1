using System.Buffers.Binary;
using System.IO;
using System.Text;
using K4os.Compression.LZ4;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Network.RPC;

/// <summary>
/// A message to or from a game's server: a head of seven bytes, and a body that is compressed when it is long. Numbers have their
/// highest byte first. One that comes takes the head from the stream, and then the body, in pieces of any size.
/// </summary>
public class RPCData
{
    const int HeadFixSize = 7;

    /// <summary>Before a compressed body stands its length without compression.</summary>
    const int m_fixLz4RawBodySize = 4;

    /// <summary>Longer bodies are compressed.</summary>
    const int LZ4MinSize = 1024;

    /// <summary>A compressed byte never stands for more.</summary>
    const int MostOfOneByte = 255;

    static ushort m_userReqId = 1;

    readonly MemoryStream m_fullData = new();
    bool m_isHeaderFinished, m_isBodyFinished;
    ushort m_headCopySize, m_bodyCopySize, m_bodySize, m_cmd, m_reqId;
    byte m_msgType = ProtocalType.JSON;

    public static RPCData Create() => new();

    /// <summary>Messages are not used again.</summary>
    public static void Recycle(RPCData message) { }

    public bool IsHeaderFinished => m_isHeaderFinished;
    public bool IsBodyFinished => m_isBodyFinished;
    public int HeadSize => HeadFixSize;

    /// <summary>As it is sent: of a compressed body the compressed length.</summary>
    public ushort BodySize => m_bodySize;
    public ushort Cmd { get => m_cmd; set => m_cmd = value; }
    public byte MsgType => m_msgType;

    /// <summary>
    /// The whole message to send, or the body that came. More may follow behind <see cref="HeadSize"/> and <see cref="BodySize"/>;
    /// a body that came compressed fills it exactly.
    /// </summary>
    public byte[] FullData => m_fullData.GetBuffer();

    bool isCompressed => m_msgType is (ProtocalType.JSON | ProtocalType.LZ4) or (ProtocalType.PROTOBUF | ProtocalType.LZ4);

    public void SetData(ushort cmd, string json)
    {
        byte[] data = Encoding.UTF8.GetBytes(json);
        SetData(cmd, data, data.Length);
    }

    /// <exception cref="ArgumentException">The body is too long for a message, also when compressed.</exception>
    public void SetData(ushort cmd, byte[] data, int size)
    {
        ReadOnlySpan<byte> body = data.AsSpan(0, Math.Max(size, 0));
        bool compresses = size > LZ4MinSize;
        if (compresses)
        {
            byte[] packed = new byte[m_fixLz4RawBodySize + LZ4Codec.MaximumOutputSize(size)];
            BinaryPrimitives.WriteInt32BigEndian(packed, size);
            body = packed.AsSpan(0, m_fixLz4RawBodySize + LZ4Codec.Encode(body, packed.AsSpan(m_fixLz4RawBodySize)));
        }
        if (body.Length > ushort.MaxValue) throw new ArgumentException("A body of " + body.Length + " bytes is too long: " + ushort.MaxValue + " are the most", nameof(data));

        m_msgType = compresses ? (byte)(ProtocalType.JSON | ProtocalType.LZ4) : ProtocalType.JSON;
        m_bodySize = (ushort)body.Length;
        Span<byte> head = stackalloc byte[HeadFixSize];
        BinaryPrimitives.WriteUInt16BigEndian(head, ++m_userReqId);
        head[2] = m_msgType;
        BinaryPrimitives.WriteUInt16BigEndian(head[3..], m_bodySize);
        BinaryPrimitives.WriteUInt16BigEndian(head[5..], cmd);
        m_fullData.Write(head);
        m_fullData.Write(body);
    }

    /// <returns>How many bytes it took; the others belong to the body.</returns>
    public int AppendHeaderData(byte[] data, int byteOffset, int size)
    {
        if (m_isHeaderFinished) return 0;
        int count = Math.Min(size, HeadFixSize - m_headCopySize);
        m_fullData.Write(data, byteOffset, count);
        m_headCopySize += (ushort)count;
        if (m_headCopySize < HeadFixSize) return count;

        m_isHeaderFinished = true;
        ReadOnlySpan<byte> head = FullData;
        m_reqId = BinaryPrimitives.ReadUInt16BigEndian(head);
        m_msgType = head[2];
        m_bodySize = BinaryPrimitives.ReadUInt16BigEndian(head[3..]);
        m_cmd = BinaryPrimitives.ReadUInt16BigEndian(head[5..]);
        m_fullData.SetLength(0);
        return count;
    }

    /// <returns>How many bytes it took; the others belong to the next message.</returns>
    /// <exception cref="InvalidDataException">A compressed body is damaged.</exception>
    public int AppendBodyData(byte[] data, int byteOffset, int size)
    {
        if (m_isBodyFinished) return 0;
        int count = Math.Min(size, m_bodySize - m_bodyCopySize);
        m_fullData.Write(data, byteOffset, count);
        m_bodyCopySize += (ushort)count;
        m_isBodyFinished = m_bodyCopySize == m_bodySize;
        if (m_isBodyFinished && isCompressed) Decompress();
        return count;
    }

    void Decompress()
    {
        ReadOnlySpan<byte> body = FullData.AsSpan(0, m_bodySize);
        if (body.Length < m_fixLz4RawBodySize) throw new InvalidDataException("A compressed body of " + body.Length + " bytes lacks its length");
        uint length = BinaryPrimitives.ReadUInt32BigEndian(body);
        body = body[m_fixLz4RawBodySize..];
        // Checked before memory is taken for it.
        if (length > body.Length * MostOfOneByte) throw new InvalidDataException("A compressed body of " + body.Length + " bytes cannot hold " + length);
        byte[] whole = new byte[length];
        if (LZ4Codec.Decode(body, whole) != whole.Length) throw new InvalidDataException("A compressed body is damaged");
        m_fullData.SetLength(0);
        m_fullData.Capacity = whole.Length;
        m_fullData.Write(whole);
    }

    /// <summary>For the next message.</summary>
    public void Reset()
    {
        m_cmd = m_headCopySize = m_bodyCopySize = m_bodySize = 0;
        m_isHeaderFinished = m_isBodyFinished = false;
        m_fullData.SetLength(0);
    }

    public void Close()
    {
        Reset();
        m_fullData.Close();
    }
}
