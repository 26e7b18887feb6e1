namespace basetools.DataCenterLite;

/// <summary>An opened dataset.</summary>
public interface IDataCenterLite
{
    string GetLastError();
    bool OpenDataSet(string strDataSetFile, string strBinDataDirectory, IExternalFileSystem pFileSystem = null);

    /// <summary>Writes one data file, or all with a negative id, into the script table at a stack position.</summary>
    bool ExportDataToLua(ILuaInstance pLuaInstance, int iTablePos, int iFileID);
}
