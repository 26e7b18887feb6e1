/*
 * Keeps a game's editor files on disk: levels as one line of text with the ending .dp, and
 * pictures. Writers use EditorFilePath, whose separators Init adapts to the platform, while
 * loaders and listings take their folder from the caller. LoadFile, LoadPng and CreatPng do their
 * file work inside Try, so a loader whose file can't be read logs the reason and ends without
 * calling back.
 */
using System.IO;

namespace RiveraDazo.Kits.Launch;

// Levels and pictures that a game's own editor writes and reads.
public partial class LocalAssetMgr<TCopy>
{
    public string EditorFilePath = Folders.package + "/Editor";

    /// <summary>Writes a line of text, over an older file of the name.</summary>
    public void CreateOrOpenFile(string name, string info)
    {
        Directory.CreateDirectory(EditorFilePath);
        File.WriteAllText(Path.Combine(EditorFilePath, name + ".dp"), info + "\n");
    }

    /// <summary>Calls back with the first line.</summary>
    public void LoadFile(string filePath, string name, Action<string> callback)
    {
        string line = null;
        // ReadLines opens the file only when it is enumerated, so FirstOrDefault has to run inside
        // Try as well. An empty file gives null.
        if (!Try(() => line = File.ReadLines(Path.Combine(filePath, name + ".dp")).FirstOrDefault())) return;
        if (line is null) Log.Error("line is null");
        else callback(line);
    }

    /// <summary>Writes a picture. (The name is fixed.)</summary>
    public void CreatPng(string name, Picture texture) => Try(() =>
    {
        Directory.CreateDirectory(EditorFilePath);
        File.WriteAllBytes(Path.Combine(EditorFilePath, name + ".png"), texture.ToPng());
    });

    /// <param name="name">With its ending.</param>
    public void LoadPng(string filePath, string name, Action<Picture> callback)
    {
        byte[] bytes = null;
        if (!Try(() => bytes = File.ReadAllBytes(Path.Combine(filePath, name)))) return;
        var picture = new Picture(1, 1);
        picture.LoadFile(bytes);
        // Runs outside Try, so an exception from the callback is not logged as a failed read.
        callback(picture);
    }

    public string[] GetAllDP(string path, SearchOption searchOption) => Entries(path, "*.dp", searchOption);

    public string[] GetAllPng(string path, SearchOption searchOption) => [.. Entries(path, "*.png", searchOption), .. Entries(path, "*.jpg", searchOption)];

    static string[] Entries(string path, string pattern, SearchOption searchOption)
    {
        // A missing folder is made first, so the listing comes back empty instead of throwing.
        Directory.CreateDirectory(path);
        return Directory.GetFileSystemEntries(path, pattern, searchOption);
    }

    /// <summary>
    /// True when the work ran to its end. Exceptions of other kinds pass through to the caller.
    /// </summary>
    static bool Try(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e.Message);
            return false;
        }
    }
}
