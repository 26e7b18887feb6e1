using System.IO;

namespace basetools.DataCenterLite;

/// <summary>Reads fields from the record or index area, and texts and dynamic arrays from the variable area.</summary>
public class CDataChunkImporter(CStreamReaderBase pMainData, CStreamReaderBase pVarLenData) : IDataChunk
{
    readonly CStreamReaderBase m_pMainData = pMainData;
    readonly CStreamReaderBase m_pVarLenData = pVarLenData;

    /// <summary>
    /// Records may share an array, and each gets its own copy. All copies together stay below this and the size of the area,
    /// in bytes, or a small file could take all memory.
    /// </summary>
    const int MostShared = 16 << 20;

    /// <summary>The same for texts, in characters. Equal ones exist once in the scripts, but each may begin elsewhere in one long text.</summary>
    const int MostText = 32 << 20;
    long shared, text;

    public byte ReadUINT8() => m_pMainData.ReadUINT8();
    public ushort ReadUINT16() => m_pMainData.ReadUINT16();
    public uint ReadUINT32() => m_pMainData.ReadUINT32();
    public ulong ReadUINT64() => m_pMainData.ReadUINT64();
    public sbyte ReadINT8() => m_pMainData.ReadINT8();
    public short ReadINT16() => m_pMainData.ReadINT16();
    public int ReadINT32() => m_pMainData.ReadINT32();
    public long ReadINT64() => m_pMainData.ReadINT64();
    public float ReadFLOAT() => m_pMainData.ReadFLOAT();
    public double ReadDOUBLE() => m_pMainData.ReadDOUBLE();

    public string ReadSTRING()
    {
        m_pVarLenData.SetPosition(Offset(m_pMainData.ReadUINT32()));
        string found = m_pVarLenData.ReadSTRING();
        if ((text += found.Length) > MostText + (long)m_pVarLenData.Length) throw new InvalidDataException("字符串总长度异常");
        return found;
    }

    static int Offset(uint offset) => offset <= int.MaxValue ? (int)offset : throw new InvalidDataException("已达数据流尾");

    T[] __ReadX_Array<T>(int iLength, int iWidth, Func<CStreamReaderBase, T> fnRead)
    {
        CStreamReaderBase source = m_pMainData;
        if (iLength == -1)
        {
            source = m_pVarLenData;
            source.SetPosition(m_pMainData.ReadINT32());
            iLength = source.ReadINT32();
        }
        // The length comes from a file: check it before taking memory for it.
        if (iLength < 0 || (long)iLength * iWidth > source.Remaining) throw new EndOfStreamException("已达数据流尾");
        if (source == m_pVarLenData && (shared += (long)iLength * iWidth) > MostShared + (long)source.Length) throw new InvalidDataException("动态数组总长度异常");
        var values = new T[iLength];
        for (int i = 0; i < iLength; i++) values[i] = fnRead(source);
        return values;
    }

    public byte[] ReadUINT8_Array(int iLength = -1) => __ReadX_Array(iLength, 1, static r => r.ReadUINT8());
    public ushort[] ReadUINT16_Array(int iLength = -1) => __ReadX_Array(iLength, 2, static r => r.ReadUINT16());
    public uint[] ReadUINT32_Array(int iLength = -1) => __ReadX_Array(iLength, 4, static r => r.ReadUINT32());
    public ulong[] ReadUINT64_Array(int iLength = -1) => __ReadX_Array(iLength, 8, static r => r.ReadUINT64());
    public sbyte[] ReadINT8_Array(int iLength = -1) => __ReadX_Array(iLength, 1, static r => r.ReadINT8());
    public short[] ReadINT16_Array(int iLength = -1) => __ReadX_Array(iLength, 2, static r => r.ReadINT16());
    public int[] ReadINT32_Array(int iLength = -1) => __ReadX_Array(iLength, 4, static r => r.ReadINT32());
    public long[] ReadINT64_Array(int iLength = -1) => __ReadX_Array(iLength, 8, static r => r.ReadINT64());
    public float[] ReadFLOAT_Array(int iLength = -1) => __ReadX_Array(iLength, 4, static r => r.ReadFLOAT());
    public double[] ReadDOUBLE_Array(int iLength = -1) => __ReadX_Array(iLength, 8, static r => r.ReadDOUBLE());

    public string[] ReadSTRING_Array(int iLength = -1)
    {
        if (iLength < 0) throw new InvalidDataException("动态不支持字符串类型");
        if ((long)iLength * 4 > m_pMainData.Remaining) throw new EndOfStreamException("已达数据流尾");
        var values = new string[iLength];
        for (int i = 0; i < iLength; i++) values[i] = ReadSTRING();
        return values;
    }
}
