/*
 * Reads the file list of a dataset and keeps the settings and the chunk of each file at the
 * position given by its file id. LoadFileList replaces both arrays, turns each node into a
 * TDataFileInfo through Read and prepares a CDataChunk from it; the file must exist, but its
 * contents are not read yet. A failure part way leaves empty slots, so the getters can return null
 * for an id in range as well as for one outside it.
 */
namespace basetools.DataCenterLite;

/// <summary>The data files of a dataset, by file id.</summary>
public class CFileManager
{
    CDataChunk[] m_arrDataChunk = [];
    TDataFileInfo[] m_arrFileInfo = [];

    public string strLastError { get; private set; } = "";

    public int GetFileNums() => m_arrFileInfo.Length;
    public TDataFileInfo GetFileInfo(int iFileID) => iFileID >= 0 && iFileID < m_arrFileInfo.Length ? m_arrFileInfo[iFileID] : null;
    public CDataChunk GetDataChunk(int iFileID) => iFileID >= 0 && iFileID < m_arrDataChunk.Length ? m_arrDataChunk[iFileID] : null;

    bool Fail(string format, params object[] values)
    {
        strLastError = string.Format(format, values);
        return false;
    }

    public bool LoadFileList(IResObject2 pFileInfoNode, string strBinDataDirectory, IExternalFileSystem pFileSystem)
    {
        if (pFileInfoNode is null) return Fail("pFileInfoNode == null");
        int count = pFileInfoNode.GetSubObjectCount();
        m_arrDataChunk = new CDataChunk[count];
        m_arrFileInfo = new TDataFileInfo[count];
        for (int i = 0; i < count; i++)
        {
            TDataFileInfo info = Read(pFileInfoNode.GetSubObjectByIndex(i));
            int id = info.iFileID;
            // Ids in range and without repeats fill every slot: 3 nodes must carry exactly the ids
            // 0, 1 and 2, in any order.
            if (id < 0 || id >= count) return Fail("文件ID异常.  iFileID:{0}  > {1}", id, count);
            if (m_arrFileInfo[id] is not null) return Fail("存在多个ID相同的数据块.  iFileID:{0}", id);
            if (info.strBinFileName.Length == 0) return Fail("bin文件名为NULL");
            m_arrFileInfo[id] = info;
            string path = string.IsNullOrEmpty(strBinDataDirectory) ? info.strBinFileName : strBinDataDirectory + "/" + info.strBinFileName;
            var chunk = new CDataChunk();
            // 0, which is also the default Read passes for STR_ENCODING, selects gbk; any other
            // number selects utf8.
            EN_STRING_ENCODING encoding = info.iStringEncoding != 0 ? EN_STRING_ENCODING.enStringEncoding_utf8 : EN_STRING_ENCODING.enStringEncoding_gbk;
            if (!chunk.Init(id, path, pFileSystem, info.iIsLittleEndian != 0, encoding))
                return Fail("加载数据文件发生错误.  FileID:{0}   Reason:{1}", id, chunk.strLastError);
            m_arrDataChunk[id] = chunk;
        }
        return true;
    }

    static TDataFileInfo Read(IResObject2 node)
    {
        // Numbering ends at the first empty name: with INDEX_NAME_0 and INDEX_NAME_2 only the
        // first is taken. The position in this list is the index number the exporter looks up.
        var indexes = new List<string>();
        while (node.GetPropertyString("INDEX_NAME_" + indexes.Count, "") is { Length: > 0 } name) indexes.Add(name);
        return new TDataFileInfo
        {
            iFileID = node.GetPropertyInt("FILEID", 0),
            strBinFileName = node.GetPropertyString("BIN_FILE_NAME", ""),
            iIndexNums = node.GetPropertyInt("INDEX_NUMS", 0),
            dwRecordLen = (uint)node.GetPropertyInt("RECORD_LEN", 0),
            iStringEncoding = node.GetPropertyInt("STR_ENCODING", 0),
            iIsLittleEndian = node.GetPropertyInt("LITTLE_ENDIAN", 1),
            // The name is fixed: stored datasets use it.
            strStructName = node.GetPropertyString("STRCUT_NAME", ""),
            arrIndexStruct = indexes.ToArray(),
        };
    }
}
