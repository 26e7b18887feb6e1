using System.IO;

namespace RiveraDazo.lib_Fendral;

public static class LuaDataLoader
{
    /// <summary>Has the shape of a script loader, and supplies nothing.</summary>
    public static byte[] CustomLoader(string filepath) => null;

    /// <summary>None when the file isn't there or can't be read.</summary>
    public static byte[] SafeReadAllBytes(string inFile)
    {
        try
        {
            if (string.IsNullOrEmpty(inFile) || !File.Exists(inFile)) return null;
            File.SetAttributes(inFile, FileAttributes.Normal);
            return File.ReadAllBytes(inFile);
        }
        catch (Exception e)
        {
            Log.Error(string.Format("SafeReadAllBytes failed! path = {0} with err = {1}", inFile, e.Message));
            return null;
        }
    }
}
