using basetools;
using basetools.DataCenterLite;

namespace Ostrel.Script;

/// <summary>Gives the scripts the game's data tables. They ask for a file and get its records as script tables.</summary>
[ScriptSlots]
public partial class GameSchemeMgr : Component
{
    public const string GameSchemeAssetBundleName = "gamescp", BattleSchemeAssetBundleName = "battlescp";

    static IBaseToolsLib pToolsLib;

    public static GameSchemeMgr Instance;

    public IDataCenterLite GameSchemeDataCenter, langDataCenter;
    AssetBundleFileSystem gameSchemeFileSystem, langFileSystem;

    public override void Start()
    {
        Instance = this;
        Persist(gameObject);
    }

    public override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }

    public static IDataCenterLite CreateDataCenter() => (pToolsLib ??= CBaseToolsExporter.CreateBaseToolsLib()).CreateDataCenter();

    /// <summary>Loads the game's tables, once. Kept: a second call does nothing, so its callback never comes.</summary>
    public void Init(Action callback)
    {
        if (gameSchemeFileSystem is not null) return;
        gameSchemeFileSystem = new AssetBundleFileSystem();
        gameSchemeFileSystem.Init(GameSchemeAssetBundleName, () =>
        {
            GameSchemeDataCenter = CreateDataCenter();
            if (!GameSchemeDataCenter.OpenDataSet("GameScheme.dsr", "", gameSchemeFileSystem))
            {
                Log.Error(string.Format("打开GameScheme dataset失败，{0}", GameSchemeDataCenter.GetLastError()));
                return;
            }
            RegisterFuncToLua();
            callback?.Invoke();
        });
    }

    /// <summary>Loads the texts of a language in place of those before.</summary>
    public void InitLangScheme(string langAssetBundleName, string langDsrName, Action callback)
    {
        var files = langFileSystem = new AssetBundleFileSystem();
        files.Init(langAssetBundleName, () =>
        {
            // The player chose yet another language meanwhile.
            if (files != langFileSystem) return;
            langDataCenter = CreateDataCenter();
            if (!langDataCenter.OpenDataSet(langDsrName, "", files))
            {
                Log.Error(string.Format("打开{0} 失败，{1}", langDsrName, langDataCenter.GetLastError()));
                return;
            }
            RegisterFuncToLua_Lang();
            callback?.Invoke();
        });
    }

    public void RegisterFuncToLua() => Register("ExportGameSchemeToLua", state => Export(state, GameSchemeDataCenter, "导出GameScheme失败 {0}"));
    public void RegisterFuncToLua_Lang() => Register("ExportGameSchemeToLua_Lang", state => Export(state, langDataCenter, "导出LangScheme失败 {0}"));

    static void Register(string name, ScriptCallback function)
    {
        try { LuaManager.Instance.luaEnv.SetGlobal(name, function); }
        catch (ScriptException e) { Log.Error("Failed to register " + name + " to lua: " + e.Message); }
    }

    /// <summary>Called by scripts with the number of a data file and the table to fill.</summary>
    static int Export(ScriptState state, IDataCenterLite center, string failure)
    {
        bool done = state.top > 0 && state.IsTable(-1);
        if (done && !(done = center.ExportDataToLua(new LuaInstance(state), -1, state.Read<int>(-2))))
            Log.Error(string.Format(failure, center.GetLastError()));
        state.PushBoolean(done);
        return 1;
    }
}
