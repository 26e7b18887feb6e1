namespace vuskDaroRavuve.Scripts.Framework.Tools;

/// <summary>Records in the preferences, each under its class name after a key of the manager that keeps it.</summary>
static class StoredRecord
{
    /// <summary>Stands for what was never saved.</summary>
    const string Missing = "wu";

    /// <summary>A new record when there is none, or a damaged one.</summary>
    public static T Load<T>(string saveKey) where T : new()
    {
        string json = Preferences.GetText(saveKey + typeof(T).Name, Missing);
        try
        {
            if (json != Missing) return JsonUtil.ToObject<T>(json);
            Log.Warning("未加載到數據：" + typeof(T).Name);
        }
        catch (FormatException e) { Log.Warning(typeof(T).Name + " could not be read: " + e.Message); }
        return new T();
    }

    public static void Save(string saveKey, object record, bool isSaveNow)
    {
        Preferences.SetText(saveKey + record.GetType().Name, JsonUtil.ToJson(record));
        if (isSaveNow) Preferences.Save();
    }
}
