using System.IO;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

public class FileUtils : RiveraDazo.Kits.LazySingleton<FileUtils>
{
    /// <returns>Null when there is no such file.</returns>
    public byte[] GetDataFromFile(string path) => File.Exists(path) ? File.ReadAllBytes(path) : null;
}
