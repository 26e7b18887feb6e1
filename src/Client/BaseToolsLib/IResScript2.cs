namespace basetools;

/// <summary>An XML file read into a tree of objects.</summary>
public interface IResScript2
{
    bool LoadResScript(string strFileName, IExternalFileSystem pFileSystem = null);
    IResObject2 GetResObjectRoot();
    string GetLastError();
}
