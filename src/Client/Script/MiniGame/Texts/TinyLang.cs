/*
 * Connects callers to the script functions ParserText and GetLang. The order of calls is fixed:
 * Init finds the script runtime and its Lang table, ParserLangText hands over the text and marks
 * it as read, and Get then looks texts up. Runtime, table and flags are static and stay until
 * Forget clears them, either when Host.ended fires or when GetLuaEnv meets a disposed runtime. A
 * step that is missing is logged, and Get then returns an empty text.
 */
using Ostrel.Script;
using vusk.MiniGameBase;

namespace TinyStaticData;

/// <summary>The texts of a mini-game in the player's language, by number. The script table <c>Tiny_Data_Mid.Lang</c> reads and keeps them.</summary>
public static class TinyLang
{
    static ScriptRuntime env;
    static bool envInit, langTableInit, parserLangTextComplete;
    static ScriptTable langTable;

    /// <summary>A text table has been read.</summary>
    public static bool LangCompleted => envInit && langTableInit && parserLangTextComplete;

    /// <summary>Where a game keeps its text table.</summary>
    public static string GetAbPath(string gameName) => "riveradazo/" + gameName + "/tablecsv/lang.csv";

    public static void Init()
    {
        // This must come first: it drops what belongs to a disposed runtime, while GetLangTable
        // returns a kept table without checking that.
        GetLuaEnv();
        GetLangTable();
    }

    public static ScriptRuntime GetLuaEnv()
    {
        // Mini-games that run without the client may have begun anew with another.
        if (envInit && env.disposed) Forget();
        if (envInit) return env;
        env = MiniLuaManager.Instance == null ? null : MiniLuaManager.Instance.GetLuaEnv();
        if (env is null)
        {
            Log.Error("the instance of MiniLuaManager is null");
            return null;
        }
        envInit = true;
        // Reached once for each runtime, as envInit is set by now; Forget removes the handler
        // again.
        Host.ended += Forget;
        return env;
    }

    public static ScriptTable GetLangTable()
    {
        if (langTableInit) return langTable;
        // Only the outer table is released at the end of the method; the Lang table taken from it
        // is kept.
        using var data = env?.Global<ScriptTable>("Tiny_Data_Mid");
        if (data is null)
        {
            Log.Error("can not find tiny_data_mid");
            return null;
        }
        langTable = data.Get<ScriptTable>("Lang");
        if (langTable is null) Log.Error("can not find Lang table in tiny_data_mid");
        else langTableInit = true;
        return langTable;
    }

    public static void ParserLangText(string text)
    {
        if (!envInit || !langTableInit) Log.Error("try call Init() correctly first");
        else if (langTable.Function<Action<string>>("ParserText") is not { } parse) Log.Error("can not find  ParserText() in lang table");
        else
        {
            parse(text);
            // Not reached when the script throws. TinyLocalizationText waits for this flag through
            // LangCompleted.
            parserLangTextComplete = true;
        }
    }

    public static string Get(int id)
    {
        if (!envInit || !langTableInit) Log.Error("try call Init()  correctly first");
        else if (langTable.Function<Func<bool, int, string>>("GetLang") is not { } find) Log.Error("can not find  GetLang() in lang table ");
        else return find(false, id);
        return "";
    }

    static void Forget()
    {
        Host.ended -= Forget;
        env = null;
        langTable = null;
        envInit = langTableInit = parserLangTextComplete = false;
    }
}
