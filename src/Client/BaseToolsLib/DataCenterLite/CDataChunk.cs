/*
 * Reads a binary data file and passes its contents to an IDataObjectCreator. Init checks that the
 * file exists and fixes byte order and encoding; it must succeed before LoadDataArea, which reads
 * the whole file again on each call. LoadDataArea works out where the index, record and variable
 * areas lie, puts a bounded reader on each, and calls the creator once for each index and then
 * once for the records. An exception on the way becomes a false return with the reason in
 * strLastError.
 */
using System.IO;
using System.Text;

namespace basetools.DataCenterLite;

/// <summary>One data file: a head, the index entries, the records, and an area for texts and dynamic arrays.</summary>
public class CDataChunk
{
    /// <summary>
    /// The head is 4 + 4 + 2 + 4 + 4 + 33 = 51 bytes and an index head 3 * 4 = 12. Both must follow
    /// the reads in LoadDataArea, since the area offsets are computed from them.
    /// </summary>
    const int HeadLength = 51, IndexHeadLength = 12;

    /// <summary>
    /// Serves only as a pattern for the byte order: Window clones it, so each area keeps its own
    /// position.
    /// </summary>
    CStreamReaderBase m_pStreamReader;
    bool m_bLittleEndian;
    EN_STRING_ENCODING m_enCodePage;
    string m_strDataFile;
    Encoding m_pStringEncoding;
    TDataTrunkHead m_stTrunkHead;
    int m_iFileID;
    IExternalFileSystem m_pFileSystem;

    public string strLastError { get; private set; } = "";

    public bool Init(int iFileID, string strDataFile, IExternalFileSystem pFileSystem, bool bLittleEndian, EN_STRING_ENCODING enCodePage)
    {
        if (!pFileSystem.IsFileExist(strDataFile))
        {
            strLastError = string.Format("{0}文件不存在", strDataFile);
            return false;
        }
        m_iFileID = iFileID;
        m_pFileSystem = pFileSystem;
        m_pStreamReader = bLittleEndian ? new CStreamReader_LittleEndian() : new CStreamReader_BigEndian();
        try
        {
            // Without a registered code page provider .NET does not know gbk; GetEncoding then
            // throws ArgumentException, which gives the same message as an unknown value.
            m_pStringEncoding = enCodePage switch
            {
                EN_STRING_ENCODING.enStringEncoding_gbk => Encoding.GetEncoding("gbk"),
                EN_STRING_ENCODING.enStringEncoding_utf8 => Encoding.UTF8,
                _ => throw new ArgumentException("unknown"),
            };
        }
        catch (ArgumentException)
        {
            strLastError = string.Format("遇到了不支持的字符编码  {0}", enCodePage);
            return false;
        }
        m_enCodePage = enCodePage;
        m_strDataFile = strDataFile;
        m_bLittleEndian = bLittleEndian;
        return true;
    }

    CStreamReaderBase Window(byte[] file, long start, long length)
    {
        // Comparing as long before the casts keeps a large offset from wrapping into a valid one.
        if (start > file.Length || length > file.Length - start) throw new EndOfStreamException("已达数据流尾");
        CStreamReaderBase reader = m_pStreamReader.Clone();
        reader.SetStream(file, (int)start, (int)length, m_pStringEncoding);
        return reader;
    }

    public bool LoadDataArea(IDataObjectCreator pDataParser)
    {
        string step = "读取文件时发生异常.  File:{0}";
        try
        {
            byte[] file = m_pFileSystem.ReadAllBytes(m_strDataFile) ?? throw new InvalidDataException("");
            CStreamReaderBase reader = Window(file, 0, file.Length);

            step = "加载数据块头结构发生异常.  File:{0}";
            m_stTrunkHead = new TDataTrunkHead
            {
                dwMagic = reader.ReadUINT32(), dwFileSize = reader.ReadUINT32(), wIndexNums = reader.ReadUINT16(),
                dwRecordLen = reader.ReadUINT32(), dwRecordNums = reader.ReadUINT32(), szSrcMd5 = reader.ReadSTRING(33),
            };
            if (m_stTrunkHead.dwMagic != TDataTrunkHead.Magic) throw new InvalidDataException("文件识别标记错误");

            step = "加载索引头结构发生异常.  File:{0}";
            var indexes = new TDataIndexHead[m_stTrunkHead.wIndexNums];
            long indexLength = 0;
            for (int i = 0; i < indexes.Length; i++)
            {
                indexes[i] = new TDataIndexHead { dwStartByte = reader.ReadUINT32(), dwLen = reader.ReadUINT32(), dwKeyLen = reader.ReadUINT32() };
                indexLength += indexes[i].dwLen;
            }
            // With 2 indexes of 40 and 60 bytes the entries begin at 51 + 24 = 75 and the records
            // at 175; 10 records of 8 bytes then put the variable area at 255.
            long indexStart = HeadLength + IndexHeadLength * (long)indexes.Length, recordStart = indexStart + indexLength;
            ulong recordLength = (ulong)m_stTrunkHead.dwRecordLen * m_stTrunkHead.dwRecordNums;
            // A record without bytes would be read without end.
            if (recordLength > (ulong)file.Length || (m_stTrunkHead.dwRecordLen == 0 && m_stTrunkHead.dwRecordNums > 0)) throw new EndOfStreamException("已达数据流尾");
            CStreamReaderBase indexArea = Window(file, indexStart, indexLength), recordArea = Window(file, recordStart, (long)recordLength);
            long variableStart = recordStart + (long)recordLength;
            CStreamReaderBase variableArea = Window(file, variableStart, file.Length - variableStart);

            step = "加载索引数据发生异常.  File:{0}";
            // One importer serves all indexes, so each block is read from where the one before it
            // ended; the field widths of an index structure must therefore add up to dwKeyLen.
            var importer = new CDataChunkImporter(indexArea, variableArea);
            for (int i = 0; i < indexes.Length; i++)
            {
                // A key length of 0 gives no entries instead of a division by zero. Otherwise the
                // result is rounded down: 100 / 12 gives 8.
                int entries = indexes[i].dwKeyLen == 0 ? 0 : (int)(indexes[i].dwLen / indexes[i].dwKeyLen);
                if (!pDataParser.OnCreateIndexObject(m_iFileID, i, importer, entries)) throw new InvalidDataException(pDataParser.GetLastError());
            }

            step = "加载记录数据发生异常.  File:{0}";
            if (!pDataParser.OnCreateDataObject(m_iFileID, new CDataChunkImporter(recordArea, variableArea), (int)m_stTrunkHead.dwRecordNums))
                throw new InvalidDataException(pDataParser.GetLastError());
            return true;
        }
        catch (Exception e)
        {
            strLastError = string.Format("{0}     Reason:{1}", string.Format(step, m_strDataFile), e.Message);
            return false;
        }
    }
}
