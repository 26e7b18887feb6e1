/*
 * Picks the folder for local data by platform, and writes bytes to a path, creating missing
 * folders and replacing an existing file.
 */
using System.IO;

namespace RirizidOriduv;

public static class ResourceLoad
{
    public static string GetLocalDataPath() => (Application.platform is Platform.Android or Platform.IOS ? Folders.persistent + "/Stealth" : Folders.local) + "/local";

    public static void SaveFile(byte[] bytes, string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path));
        File.WriteAllBytes(path, bytes);
    }
}
