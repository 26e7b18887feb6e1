/*
 * Asks the platform SDK for extra configuration and merges it into what the updater uses.
 * AskExtParams repeats the request up to tryCountMax times; the answer comes in through
 * ReadExtParams, which fills ExtParams and sets isGetExtParams, the flag that ends the loop early.
 * Two entries go further: operationConfig replaces the field of that name, and update overwrites
 * values in assetsUpdateInfo.
 */
using System.Collections;
using Korvath;
using Ostrel.Base;
using Ostrel.Common;

// What the platform SDK adds to the configuration of the package.
public partial class AssetsUpdator
{
    const int tryCountMax = 6;

    /// <summary>
    /// Set by "not support" or by the first extConfig entry read to its end; an exception in a
    /// later entry does not take it back.
    /// </summary>
    bool isGetExtParams;

    IEnumerator AskExtParams()
    {
        isGetExtParams = false;
        for (int tryGetExtTime = 1; ; tryGetExtTime++)
        {
            IKorvathSDK sdk = KorvathSDK.Instance;
            sdk?.GetExtParams(ReadExtParams);
            // Every answer without a configuration counts, also one that failed half way: the next try may come in the same frame.
            if (isGetExtParams || tryGetExtTime == tryCountMax) yield break;
            // Without an SDK the six tries take five waits of a second, because the last try
            // leaves before this line.
            if (ExtParams is null || sdk is null) yield return Wait.Seconds(1);
        }
    }

    void ReadExtParams(string text)
    {
        try
        {
            Log("ExtParams:" + text);
            if (string.IsNullOrEmpty(text)) return;
            if (text == "not support")
            {
                ExtParams = new();
                isGetExtParams = true;
                return;
            }
            OnUpdateDriverNodeUrl?.Invoke(text);
            if (Json.ReadMap(text) is not { } map) return;
            ExtParams ??= new();
            foreach ((string key, object value) in map) ExtParams[key] = Text(value);
            ExtParams["jsonStr"] = text;
            // Written after the plain keys, so an entry here wins over one of the same name, and
            // its value is kept as it is instead of being turned into text. A missing or empty
            // extConfig leaves the flag unset and leads to another try.
            foreach (Dictionary<string, object> entry in (map.GetValueOrDefault("extConfig") as List<object> ?? []).Cast<Dictionary<string, object>>())
            {
                string key = Text(entry["Key"]);
                object value = entry["Value"];
                ExtParams[key] = value;
                if (key == "operationConfig") ReadOperationConfig(value);
                if (key == "update") ReadUpdate(value);
                isGetExtParams = true;
            }
        }
        catch (Exception e) { Engine.Log.Error(string.Format(" 扩展参数异常 AssetsUpdator ExtParams Exception： {0} ", e)); }
    }

    /// <summary>A parameter that was left empty holds no values.</summary>
    static Dictionary<string, object> ReadValue(object value) => Text(value) is not { Length: > 0 } text ? new()
        : Json.Read(text) as Dictionary<string, object> ?? throw new FormatException("An extension parameter must be a JSON object: " + text);

    void ReadOperationConfig(object value)
    {
        this.print("AssetsUpdator ExtParams operationConfig");
        operationConfig = ReadValue(value);
        this.print("AssetsUpdator ExtParams operationConfig end");
    }

    void ReadUpdate(object value)
    {
        // With "a,b" here, the keys a and b keep their local values and the others are
        // overwritten. Only a boolean true switches this on, not the text "true". The names are
        // taken before the loop, which may itself replace this setting.
        string[] kept = assetsUpdateInfo.GetValueOrDefault("use_specific_updatejson") is true
            ? Text(assetsUpdateInfo, "specific_updatejson").Split(',', StringSplitOptions.RemoveEmptyEntries)
            : [];
        foreach ((string key, object entry) in ReadValue(value))
            if (!kept.Contains(key)) assetsUpdateInfo[key] = entry;
    }
}
