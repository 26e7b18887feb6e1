namespace GoodMiner;

/// <summary>A file under the path by which windows ask for it.</summary>
[Serializable]
public class WindowFile
{
    public string path;
    public EngineObject file;
}
