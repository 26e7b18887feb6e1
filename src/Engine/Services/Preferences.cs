using System.IO;
using System.Text.Json;
using System.Threading.Tasks;

namespace Engine;

/// <summary>
/// Small values that outlive the client: whole numbers, reals and texts by key, one store for the host and all games. It is
/// written within a second of a change. Any thread may call.
/// </summary>
public static class Preferences
{
    const double Delay = 0.5;
    const string FileName = "preferences.json";

    readonly record struct Entry(object value, string writer);

    static readonly object gate = new(), fileGate = new();
    static Dictionary<string, Entry> entries;
    static bool changed, failing;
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
            if (Loaded().Remove(key)) Touch();
    }

    /// <summary>From a game: only what that game wrote.</summary>
    public static void DeleteAll()
    {
        string writer = PlayScope.current?.name;
        lock (gate)
        {
            foreach ((string key, Entry entry) in Loaded())
                if (writer is null || entry.writer == writer) entries.Remove(key);
            Touch();
        }
    }

    /// <summary>Writes at once what was changed.</summary>
    public static void Save()
    {
        lock (fileGate)
        {
            byte[] text;
            lock (gate)
            {
                if (!changed) return;
                changed = false;
                text = Write();
            }
            try
            {
                SafeFile.Write(path, text);
                failing = false;
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                if (!failing) Log.Error("The preferences cannot be written to " + path + ": " + e.Message);
                failing = true;
                lock (gate) Touch();
            }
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
            Touch();
        }
    }

    static void Touch()
    {
        if (!changed) changedAt = Clock.now;
        changed = true;
    }

    static Dictionary<string, Entry> Loaded()
    {
        if (entries is not null) return entries;
        entries = new();
        if (!File.Exists(path)) return entries;
        try { Read(File.ReadAllBytes(path)); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException or InvalidOperationException or FormatException)
        {
            // Kept beside, so that nothing is lost for good when the next save writes a new file.
            Guard.Run(() => File.Copy(path, path + ".damaged", true));
            Log.Error(path + " is damaged and was set aside as " + FileName + ".damaged; the preferences that could be read stay: " + e.Message);
        }
        return entries;
    }

    static void Read(byte[] text)
    {
        using JsonDocument document = JsonDocument.Parse(text);
        foreach (JsonProperty member in document.RootElement.EnumerateObject())
        {
            string writer = member.Value.TryGetProperty("by", out JsonElement by) ? by.GetString() : null;
            object value = member.Value.TryGetProperty("whole", out JsonElement whole) ? whole.GetInt32()
                : member.Value.TryGetProperty("real", out JsonElement real) ? float.Parse(real.GetString())
                : member.Value.GetProperty("text").GetString();
            entries[member.Name] = new Entry(value, writer);
        }
    }

    static byte[] Write()
    {
        using var stream = new MemoryStream();
        using (var json = new Utf8JsonWriter(stream, new JsonWriterOptions { Indented = true }))
        {
            json.WriteStartObject();
            foreach ((string key, Entry entry) in entries)
            {
                json.WriteStartObject(key);
                if (entry.value is int whole) json.WriteNumber("whole", whole);
                // As text, because JSON has no infinity.
                else if (entry.value is float real) json.WriteString("real", real.ToString("R"));
                else json.WriteString("text", (string)entry.value);
                if (entry.writer is not null) json.WriteString("by", entry.writer);
                json.WriteEndObject();
            }
            json.WriteEndObject();
        }
        return stream.ToArray();
    }

    /// <summary>Once a frame: writes in the background, so that no frame waits for the disk.</summary>
    internal static void SaveWhenDue()
    {
        if (changed && Clock.now - changedAt >= Delay) Task.Run(() => Guard.Run(Save));
    }

    internal static void Reset()
    {
        Save();
        lock (gate) entries = null;
    }
}
