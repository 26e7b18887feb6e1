using System.IO;
using System.Text;

namespace basetools.DataCenterLite;

/// <summary>Reads numbers and texts inside a window of a shared buffer, and never beyond it.</summary>
public abstract class CStreamReaderBase
{
    protected byte[] m_arrStream;
    protected int m_iStart, m_iLen, m_iCurrentPos;
    protected Encoding m_pStringEncoding;

    /// <summary>A new reader of the same byte order, without a buffer.</summary>
    public abstract CStreamReaderBase Clone();
    public abstract ushort ReadUINT16();
    public abstract uint ReadUINT32();
    public abstract ulong ReadUINT64();

    public void SetStream(byte[] arrStream, int iStartPos, int iLen, Encoding pEncoding)
    {
        m_arrStream = arrStream;
        m_iStart = iStartPos;
        m_iLen = iLen;
        m_pStringEncoding = pEncoding;
        m_iCurrentPos = 0;
    }

    public void SetPosition(int iPos) => m_iCurrentPos = iPos;
    public int GetPosition() => m_iCurrentPos;
    public int Length => m_iLen;
    public int Remaining => m_iLen - m_iCurrentPos;

    /// <summary>The next bytes; the position moves past them.</summary>
    protected ReadOnlySpan<byte> Take(int width)
    {
        if (m_iCurrentPos < 0 || width > m_iLen - m_iCurrentPos) throw new EndOfStreamException("已达数据流尾");
        ReadOnlySpan<byte> bytes = m_arrStream.AsSpan(m_iStart + m_iCurrentPos, width);
        m_iCurrentPos += width;
        return bytes;
    }

    public byte ReadUINT8() => Take(1)[0];
    public sbyte ReadINT8() => (sbyte)ReadUINT8();
    public short ReadINT16() => (short)ReadUINT16();
    public int ReadINT32() => (int)ReadUINT32();
    public long ReadINT64() => (long)ReadUINT64();
    public float ReadFLOAT() => BitConverter.UInt32BitsToSingle(ReadUINT32());
    public double ReadDOUBLE() => BitConverter.UInt64BitsToDouble(ReadUINT64());

    /// <param name="iCapacity">Above 0: the width of a fixed field, whose last byte is zero when it is in use as such.</param>
    public string ReadSTRING(int iCapacity = 0)
    {
        if (iCapacity > 0)
        {
            int start = m_iCurrentPos;
            ReadOnlySpan<byte> field = Take(iCapacity);
            if (field[^1] == 0) return Decode(field[..^1]);
            m_iCurrentPos = start;
        }
        if (m_iCurrentPos < 0 || m_iCurrentPos >= m_iLen) throw NoEnd();
        ReadOnlySpan<byte> rest = m_arrStream.AsSpan(m_iStart + m_iCurrentPos, m_iLen - m_iCurrentPos);
        int end = rest.IndexOf((byte)0);
        if (end < 0) throw NoEnd();
        m_iCurrentPos += end + 1;
        return Decode(rest[..end]);
    }

    static InvalidDataException NoEnd() => new("字符串读取错误, 流数据中未发现结束符");

    string Decode(ReadOnlySpan<byte> bytes)
    {
        try { return m_pStringEncoding.GetString(bytes); }
        catch (ArgumentException) { throw new InvalidDataException("字符编码转换错误"); }
    }
}
