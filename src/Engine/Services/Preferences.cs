using System.IO;
using System.Text;
using System.Text.Json;
using System.Threading;
using System.Threading.Tasks;

namespace Engine;

/// <summary>
/// Small values that outlive the client: whole numbers, reals and texts by key, one store for the host and all games. It is
/// written within a second of a change. Any thread may call. Two clients may run at once: each writes only what it changed,
/// and then knows what the other wrote.
/// </summary>
public static class Preferences
{
    const double Delay = 0.5;
    const int LockTries = 100, LockPause = 10;
    const string FileName = "preferences.json";

    readonly record struct Entry(object value, string writer);

    static readonly object gate = new(), fileGate = new();
    static Dictionary<string, Entry> entries;

    /// <summary>Keys that were set or deleted since the last save.</summary>
    static HashSet<string> changed = new();
    static bool failing, toldOfDamage;
    static double changedAt;

    static string path => Folders.persistent + "/" + FileName;

    public static int GetInt(string key, int otherwise = 0) => Get(key, otherwise);
    public static float GetFloat(string key, float otherwise = 0) => Get(key, otherwise);
    public static string GetText(string key, string otherwise = "") => Get(key, otherwise);

    public static void SetInt(string key, int value) => Set(key, value);
    public static void SetFloat(string key, float value) => Set(key, value);
    public static void SetText(string key, string value) => Set(key, value ?? "");

    public static bool Has(string key)
    {
        lock (gate) return Loaded().ContainsKey(key);
    }

    public static void Delete(string key)
    {
        lock (gate)
            if (Loaded().Remove(key)) Touch(key);
    }

    /// <summary>From a game: only what that game wrote.</summary>
    public static void DeleteAll()
    {
        string writer = PlayScope.current?.name;
        lock (gate)
        {
            foreach ((string key, Entry entry) in Loaded())
                if ((writer is null || entry.writer == writer) && entries.Remove(key)) Touch(key);
        }
    }

    /// <summary>Writes at once what was changed.</summary>
    public static void Save()
    {
        lock (fileGate)
        {
            HashSet<string> mine;
            lock (gate)
            {
                if (changed.Count == 0) return;
                (mine, changed) = (changed, new());
            }
            try
            {
                using FileStream alone = WaitForOthers();
                Dictionary<string, Entry> stored = Read(out bool isWhole);
                byte[] text;
                lock (gate)
                {
                    // A file that is gone or damaged knows less than this client.
                    if (!isWhole)
                        foreach ((string key, Entry entry) in entries) stored.TryAdd(key, entry);
                    foreach (string key in mine.Concat(changed))
                        if (entries.TryGetValue(key, out Entry entry)) stored[key] = entry;
                        else stored.Remove(key);
                    entries = stored;
                    text = Write();
                }
                SafeFile.Write(path, text);
                failing = toldOfDamage = false;
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                if (!failing) Log.Error("The preferences cannot be written to " + path + ": " + e.Message);
                failing = true;
                lock (gate)
                    foreach (string key in mine) Touch(key);
            }
        }
    }

    /// <summary>Held while another client must neither read nor write.</summary>
    static FileStream WaitForOthers()
    {
        for (int tries = 1; ; tries++)
        {
            try { return new FileStream(path + ".lock", FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None); }
            catch (IOException) when (tries < LockTries) { Thread.Sleep(LockPause); }
        }
    }

    /// <summary>Another kind of value under the key counts as none.</summary>
    static T Get<T>(string key, T otherwise)
    {
        lock (gate) return Loaded().TryGetValue(key, out Entry entry) && entry.value is T found ? found : otherwise;
    }

    static void Set(string key, object value)
    {
        var entry = new Entry(value, PlayScope.current?.name);
        lock (gate)
        {
            if (Loaded().TryGetValue(key, out Entry old) && old == entry) return;
            entries[key] = entry;
            Touch(key);
        }
    }

    static void Touch(string key)
    {
        if (changed.Count == 0) changedAt = Clock.now;
        changed.Add(key);
    }

    static Dictionary<string, Entry> Loaded() => entries ??= Read(out _);

    /// <param name="isWhole">Whether all that was written last could be read.</param>
    static Dictionary<string, Entry> Read(out bool isWhole)
    {
        var found = new Dictionary<string, Entry>();
        isWhole = false;
        if (!File.Exists(path)) return found;
        string fault = null;
        try
        {
            string text = File.ReadAllText(path);
            try { Take(text, found, ref fault); }
            catch (JsonException e)
            {
                fault = e.Message;
                // One member a line, so that the others can still be read.
                foreach (string line in text.Split('\n'))
                {
                    try { Take("{" + line.Trim().TrimEnd(',') + "}", found, ref fault); }
                    catch (JsonException) { }
                }
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { fault = e.Message; }
        isWhole = fault is null;
        if (isWhole || toldOfDamage) return found;
        toldOfDamage = true;
        // Kept beside, so that nothing is lost for good when the next save writes a new file.
        Guard.Run(() => File.Copy(path, path + ".damaged", true));
        Log.Error(path + " is damaged and was set aside as " + FileName + ".damaged; the preferences that could be read stay: " + fault);
        return found;
    }

    static void Take(string text, Dictionary<string, Entry> into, ref string fault)
    {
        using JsonDocument document = JsonDocument.Parse(text);
        if (document.RootElement.ValueKind != JsonValueKind.Object) throw new JsonException("it is no map");
        foreach (JsonProperty member in document.RootElement.EnumerateObject())
        {
            // Even its name may be damaged.
            string name = null;
            try { into[name = member.Name] = EntryOf(member.Value); }
            catch (Exception e) { fault = "'" + name + "': " + e.Message; }
        }
    }

    static Entry EntryOf(JsonElement written)
    {
        string writer = written.TryGetProperty("by", out JsonElement by) ? by.GetString() : null;
        object value = written.TryGetProperty("whole", out JsonElement whole) ? whole.GetInt32()
            : written.TryGetProperty("real", out JsonElement real) ? float.Parse(real.GetString())
            : written.GetProperty("text").GetString();
        return new Entry(value, writer);
    }

    static byte[] Write()
    {
        var lines = new List<string>();
        foreach ((string key, Entry entry) in entries)
        {
            var member = new Dictionary<string, object>();
            if (entry.value is int whole) member["whole"] = whole;
            // As text, because JSON has no infinity.
            else if (entry.value is float real) member["real"] = real.ToString("R");
            else member["text"] = entry.value;
            if (entry.writer is not null) member["by"] = entry.writer;
            lines.Add(JsonSerializer.Serialize(key) + ": " + JsonSerializer.Serialize(member));
        }
        return Encoding.UTF8.GetBytes("{\n" + string.Join(",\n", lines) + "\n}\n");
    }

    /// <summary>Once a frame: writes in the background, so that no frame waits for the disk.</summary>
    internal static void SaveWhenDue()
    {
        if (changed.Count > 0 && Clock.now - changedAt >= Delay) Background.Run(Save);
    }

    internal static void Reset()
    {
        Save();
        lock (gate) (entries, changed, toldOfDamage) = (null, new(), false);
    }
}
