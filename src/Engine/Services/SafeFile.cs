using System.IO;

namespace Engine;

/// <summary>Writes files that matter: beside the old one and then renamed, so that there is always a whole file.</summary>
public static class SafeFile
{
    public static void Write(string path, byte[] content)
    {
        string beside = path + ".new";
        try
        {
            using (var file = new FileStream(beside, FileMode.Create, FileAccess.Write))
            {
                file.Write(content);
                // To the disk before the rename: after a power cut the new name must not lead to an empty file.
                file.Flush(true);
            }
            File.Move(beside, path, true);
        }
        catch (IOException)
        {
            // Half a file must not fill a full disk.
            File.Delete(beside);
            throw;
        }
    }
}
