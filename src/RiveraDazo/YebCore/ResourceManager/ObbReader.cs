using System.IO;
using ICSharpCode.SharpZipLib.Zip;
using RiveraDazo.Kits;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>The same as <see cref="ApkReader"/> for an addition to the package. Apps on this framework have none, so it knows no file.</summary>
public class ObbReader : LazySingleton<ObbReader>
{
    public string ObbPath => "";
    public string AssetsPath => "";

    public bool Contains(string pathOrName) => false;
    public ZipEntry GetEntry(string pathOrName) => null;
    public Stream GetInputStream(string pathOrName) => null;
    public byte[] ReadAll(string pathOrName) => null;
    public bool CopyFile(string srcName, string dest) => false;
    public bool CopyDirectory(string subPath, string dest) => false;
}
