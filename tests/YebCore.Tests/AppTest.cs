/*
 * Gives a test an install folder of its own, holding either a small package or nothing, and
 * removes it afterwards. The folder is made while the base constructor's arguments are evaluated,
 * and derived tests then call StartApp themselves.
 */
using System.IO;
using Client.Tests;
using Engine.Testing;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ExSQLite;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace YebCore.Tests;

/// <summary>An app that has just started in an install folder of its own.</summary>
/// <param name="content">Files of its package.</param>
public abstract class AppTest(params (string path, string text)[] content) : EngineTest(new HostOptions { installFolder = Install(content) })
{
    protected const string Package = "package/riveradazo/vuduzuzizo/pkg/";

    // The folder is nested one level down because Dispose deletes the parent of the install
    // folder.
    static string Install((string, string)[] content) =>
        content.Length > 0 ? SmallPackage.Pack(content) : Directory.CreateDirectory(Directory.CreateTempSubdirectory("app-").FullName + "/installed").FullName;

    protected static void StartApp()
    {
        GameManager.Instance.Init("Test", 60, 1080, 1920, null, true);
        // Init with true as its last argument holds back warnings, so the filter is opened again
        // afterwards.
        Log.filter = LogType.Log;
    }

    protected static void Write(string path, string text) => ResourceLoad.SaveFile(System.Text.Encoding.UTF8.GetBytes(text), path);

    public override void Dispose()
    {
        // The path is read while the host still stands, and the folder is deleted only after the
        // base has shut down.
        string folder = Path.GetDirectoryName(Folders.install);
        DataPool.Clear();
        base.Dispose();
        Directory.Delete(folder, true);
    }
}
