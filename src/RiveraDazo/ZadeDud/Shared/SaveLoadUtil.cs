/*
 * Writes an object to a text file as JSON and reads it back, telling by the returned bool whether
 * it worked and logging failures.
 */
using System.IO;
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>Objects in files, as JSON.</summary>
public static class SaveLoadUtil
{
    public static bool SaveDataToLocal<T>(string path, T obj)
    {
        // Converted before the file is opened, because CreateText empties an existing file; if the
        // conversion throws, the old content stays and the exception reaches the caller.
        string text = JsonHelper.ToJson(obj);
        using StreamWriter file = File.CreateText(path);
        try
        {
            file.WriteLine(text);
            file.Flush();
            return true;
        }
        catch (Exception e)
        {
            Log.Error("saving file writing fail :" + e.Message);
            return false;
        }
    }

    public static bool LoadDataFromLocal<T>(string path, out T data)
    {
        // Set first, so that the caller gets the default value whenever false is returned.
        data = default;
        if (!CheckSaveFileExist(path))
        {
            Log.Error("Load file not exist :");
            return false;
        }
        try { data = JsonHelper.FromJson<T>(File.ReadAllText(path)); }
        catch (Exception e)
        {
            Log.Error("Load file reading fail :" + e.Message);
            return false;
        }
        Log.Info("Load success");
        return true;
    }

    public static bool CheckSaveFileExist(string path) => File.Exists(path);
}
