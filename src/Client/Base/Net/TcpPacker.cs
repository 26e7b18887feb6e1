/*
 * Frames messages for a TCP stream: a chunk is a 16-bit little-endian length word and then its
 * body, and the word's top bit marks a compressed body. Unpack gathers the bytes of each read in
 * m_recvBuff, joins chunk bodies in m_packageBuff and pushes finished messages to RecvQueue, which
 * the caller empties. A chunk of exactly MAX_NET_PACKAGE_SIZE - 1 bytes means that more of the
 * message follows. Pack uses no field, so the sending thread can call it while Unpack runs.
 */
using System.Buffers.Binary;
using System.IO;
using Ostrel.Common;

namespace Ostrel.Base;

/// <summary>Reads chunks off a stream and puts messages together again; belongs to one connection's receiving thread.</summary>
[ScriptSlots]
public class TcpPacker : IPacker
{
    public const int CompressFlag = 0x8000;
    const int DecodeSize = 0x4400;

    /// <summary>The longest message, in bytes. Some hundred bytes of a compressed chunk become 16 KB of it.</summary>
    const int MostMessage = 16 << 20;

    QueueNode<ByteData> m_recvBuff, m_packageBuff, m_decodeBuff;
    uint m_nClassID;

    public ThreadQueue<ByteData> RecvQueue { get; } = new();

    public TcpPacker() => RecvQueue.Create();

    /// <returns>The bytes written; 0 when the output is too short.</returns>
    public virtual int Pack(byte[] inData, int inOffset, int inLen, byte[] outData, int outOffset)
    {
        if (outData.Length < inLen + NetData.MESSAGE_HEAD_LEN) return 0;
        BinaryPrimitives.WriteUInt16LittleEndian(outData.AsSpan(outOffset), (ushort)inLen);
        Buffer.BlockCopy(inData, inOffset, outData, outOffset + NetData.MESSAGE_LENFIELD_LEN, inLen);
        return inLen + NetData.MESSAGE_LENFIELD_LEN;
    }

    /// <returns>The number of messages that wait in <see cref="RecvQueue"/>.</returns>
    public virtual int Unpack(byte[] inData, int inLen, MemPool pool)
    {
        m_decodeBuff ??= pool.Aloc(DecodeSize);
        // Goes behind what the last read left over, so a chunk split between two reads becomes
        // whole. Resize may exchange the node, hence its item is fetched only afterwards.
        m_recvBuff = Resize(m_recvBuff, inData, inLen, 0, pool);
        ByteData received = m_recvBuff.item;
        int full = NetData.MAX_NET_PACKAGE_SIZE - 1, at = 0;
        while (received.nLen - at >= NetData.MESSAGE_LENFIELD_LEN)
        {
            // A word of 0x8005 means a compressed body of 5 bytes, 0x0005 a plain one of 5.
            int word = BinaryPrimitives.ReadUInt16LittleEndian(received.data.AsSpan(at)), size = word & ~CompressFlag;
            int body = at + NetData.MESSAGE_LENFIELD_LEN;
            // The body is not all here yet: "at" still points to its length word, which the next
            // call reads again.
            if (received.nLen - body < size) break;
            int length = size;
            if ((word & CompressFlag) != 0)
            {
                if (!UnpackLZO(received.data, size, body, pool)) Log.Error("error: Unpack failure ");
                // From here on length is the decoded size, and that is what is compared with full
                // below.
                length = m_decodeBuff.item.nLen;
                m_packageBuff = Resize(m_packageBuff, m_decodeBuff.item.data, length, 0, pool);
            }
            else m_packageBuff = Resize(m_packageBuff, received.data, size, body, pool);
            if (m_packageBuff.item.nLen > MostMessage) throw new InvalidDataException("A message of the server is longer than " + MostMessage + " bytes");
            // A message of exactly full bytes comes as a full chunk and a padding chunk that only
            // closes it; the padding is cut off again here.
            if (length != full)
            {
                // Kept: a real end of these four bytes behind a full chunk is taken for padding too.
                if (m_packageBuff.item.nLen >= full && length == NetData.COMBIN_SEND_PADDING_LEN && size >= NetData.COMBIN_SEND_PADDING_LEN
                    && BinaryPrimitives.ReadUInt32LittleEndian(received.data.AsSpan(body)) == NetData.COMBIN_SEND_PADDING)
                    m_packageBuff.item.nLen -= NetData.COMBIN_SEND_PADDING_LEN;
                RecvQueue.Push(m_packageBuff);
                // The queue owns the node now and writes into it at the next push, so the next
                // message needs another one.
                m_packageBuff = null;
            }
            at = body + size;
        }
        // With 100 bytes held and 60 used up, the last 40 move to the front.
        received.nLen -= at;
        Buffer.BlockCopy(received.data, at, received.data, 0, received.nLen);
        return RecvQueue.Size();
    }

    public bool UnpackLZO(byte[] data, int size, int offset, MemPool pool)
    {
        m_decodeBuff ??= pool.Aloc(DecodeSize);
        ByteData decoded = m_decodeBuff.item;
        if (!Lzo.Decompress(data.AsSpan(offset, size), decoded.data, out int length)) throw new InvalidDataException("A compressed chunk of " + size + " bytes is damaged");
        decoded.nLen = length;
        if (length >= size) return true;
        Log.Error("error: packet decode size> org size:" + length + ">" + size);
        return false;
    }

    /// <summary>Appends bytes to a pooled buffer; a full one is exchanged for one of twice the size.</summary>
    public QueueNode<ByteData> Resize(QueueNode<ByteData> node, byte[] data, int size, int offset, MemPool pool)
    {
        if (node is null) node = pool.Aloc(2 * size);
        else if (node.item.data.Length < node.item.nLen + size)
        {
            // With 100 bytes held and 60 to add, this asks for 320, so that appending seldom has
            // to copy.
            QueueNode<ByteData> larger = pool.Aloc(2 * (node.item.nLen + size));
            Buffer.BlockCopy(node.item.data, 0, larger.item.data, 0, node.item.nLen);
            larger.item.nLen = node.item.nLen;
            pool.Recycle(ref node);
            node = larger;
        }
        // Null data only makes room; nLen stays.
        if (data is not null)
        {
            Buffer.BlockCopy(data, offset, node.item.data, node.item.nLen, size);
            node.item.nLen += size;
        }
        return node;
    }

    public void Release(MemPool pool)
    {
        if (m_recvBuff is not null) pool.Recycle(ref m_recvBuff);
        if (m_packageBuff is not null) pool.Recycle(ref m_packageBuff);
        if (m_decodeBuff is not null) pool.Recycle(ref m_decodeBuff);
        RecvQueue.Release();
    }

    public void SetClassID(uint nID) => m_nClassID = nID;
    public uint GetClassID() => m_nClassID;
}
