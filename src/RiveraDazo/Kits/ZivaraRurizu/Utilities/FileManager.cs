/*
 * Reads and writes records as JSON, one file per type, at the path Preferences builds from the
 * type's name. Serializable<T> opens its record here at first use and saves it through here.
 */
using System.IO;
using System.Text;

namespace ZivaraRurizuMiniGame;

/// <summary>Keeps records as JSON files.</summary>
public static class FileManager
{
    public static T Open<T>() where T : Serializable, new()
    {
        var record = new T();
        string path = Preferences.GetSaveFilePath<T>();
        // A missing file is written at once with the defaults; a damaged one stays as it is until
        // the next Save.
        if (File.Exists(path))
        {
            try { RecordJson.Fill(File.ReadAllText(path), record); }
            catch (FormatException e)
            {
                Log.Warning(path + " is damaged, so the defaults hold: " + e.Message);
                // Fill may have changed part of the record before it failed, so a fresh one
                // replaces it.
                record = new T();
            }
        }
        else Write(path, record);
        Log.Info(string.Format("{0}: {1}", "Opened Path: ".Color(Color.cyan), path));
        return record;
    }

    /// <summary>
    /// The path follows the static type T, so a record must be passed as its own class, not as a
    /// base class.
    /// </summary>
    public static void Save<T>(T file) where T : Serializable
    {
        string path = Preferences.GetSaveFilePath<T>();
        if (Write(path, file)) Log.Info(string.Format("{0}: {1}", "Saved Path: ".Color(Color.green), path));
    }

    /// <summary>A full disk must not end what the game is doing.</summary>
    static bool Write(string path, Serializable record) => Guard.Run(() => SafeFile.Write(path, Encoding.UTF8.GetBytes(RecordJson.Write(record))));
}
