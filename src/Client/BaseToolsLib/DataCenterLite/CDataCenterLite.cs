/*
 * Opens a dataset description and copies its data files into script tables. Init has to come
 * first, because OpenDataSet creates its resource script through the stored library object.
 * OpenDataSet fills the file manager and the structure manager; ExportDataToLua then gives both to
 * a new exporter, which the chunks call back while they read. Failures return false and leave
 * their text in m_strLastError, which a later success does not clear.
 */
namespace basetools.DataCenterLite;

public class CDataCenterLite : IDataCenterLite
{
    IBaseToolsLib m_pBaseLib;
    string m_strLastError = "";
    readonly CFileManager m_pDataFileMgr = new();
    readonly CStructElementMgr m_pStructMgr = new();

    public virtual bool Init(IBaseToolsLib pBaseLib)
    {
        m_pBaseLib = pBaseLib;
        return true;
    }

    public virtual string GetLastError() => m_strLastError;

    bool Fail(string error)
    {
        m_strLastError = error;
        return false;
    }

    public virtual bool OpenDataSet(string strDataSetFile, string strBinDataDirectory, IExternalFileSystem pFileSystem = null)
    {
        pFileSystem ??= new CDefaultFileSystem();
        IResScript2 script = m_pBaseLib.CreateResScript(0);
        if (!script.LoadResScript(strDataSetFile, pFileSystem)) return Fail(script.GetLastError());
        IResObject2 root = script.GetResObjectRoot(), files = root.GetSubObjectByName("FileInfo"), structures = root.GetSubObjectByName("StructDefine");
        if (files is null) return Fail(string.Format("数据集文件损坏, 找不到{0}结点", "FileInfo"));
        // A FormatException raised while either node is loaded ends as an ordinary failure with
        // its message.
        try
        {
            if (!m_pDataFileMgr.LoadFileList(files, strBinDataDirectory, pFileSystem)) return Fail(m_pDataFileMgr.strLastError);
            if (structures is null) return Fail(string.Format("数据集文件损坏, 找不到{0}结点", "StructDefine"));
            return m_pStructMgr.LoadStruct(structures) || Fail(m_pStructMgr.GetLastError());
        }
        catch (FormatException e) { return Fail(e.Message); }
    }

    /// <summary>
    /// A negative iFileID exports ids 0 to GetFileNums() - 1 and stops at the first failure; files
    /// exported before it stay in the table.
    /// </summary>
    public virtual bool ExportDataToLua(ILuaInstance pLuaInstance, int iTablePos, int iFileID)
    {
        var exporter = new CExportDataToLua(m_pStructMgr, m_pDataFileMgr, pLuaInstance, iTablePos);
        if (iFileID >= 0) return ExportFile(exporter, iFileID);
        for (int i = 0; i < m_pDataFileMgr.GetFileNums(); i++)
            if (!ExportFile(exporter, i)) return false;
        return true;
    }

    bool ExportFile(CExportDataToLua exporter, int id)
    {
        TDataFileInfo info = m_pDataFileMgr.GetFileInfo(id);
        if (info is null) return Fail(string.Format("指定的数据文件不存在, id = {0}", id));
        CDataChunk chunk = m_pDataFileMgr.GetDataChunk(id);
        if (chunk is null) return Fail(string.Format("指定的数据文件不存在, iFileID={0}   FileName:{1}", id, info.strBinFileName));
        if (chunk.LoadDataArea(exporter)) return true;
        // The exporter's text is empty when the reading itself failed, and then the chunk's text
        // tells the reason.
        return Fail(exporter.GetLastError().Length > 0 ? exporter.GetLastError() : chunk.strLastError);
    }
}
