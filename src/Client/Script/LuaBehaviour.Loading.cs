/*
 * Receives what Awake asked to load and passes it on to InitializeScript, which runs the text in
 * luaScript. A database bundle takes one step more: the ScrollRectItem of its object is searched
 * for doTextAssetName. Where no text is found, InitializeScript is not called.
 */
namespace Ostrel.Script;

public partial class LuaBehaviour
{
    void OnDatabaseLoadComplete(EngineObject asset, string assetPath, Bundle bundle)
    {
        if (bundle != null) bundle.Unload(false);
        if (asset == null) Log.Error("OnDatabaseLoadComplete failed:" + assetPath);
        else if (asset is GameObject holder) TakeFrom(holder.GetComponent<ScrollRectItem>());
    }

    void TakeFrom(ScrollRectItem found)
    {
        // Set before the checks, so Database offers the item even when the text is missing from
        // it.
        database = found;
        if (found == null) Log.Error("OnDatabaseLoadComplete 未找到资源配置");
        else if (string.IsNullOrEmpty(doTextAssetName)) Log.Error("OnDatabaseLoadComplete 未配置初始化接口");
        else if (found.Get(doTextAssetName) is not TextAsset script) Log.Error("OnDatabaseLoadComplete 初始化接口需要为TextAsset");
        else
        {
            luaScript = script;
            InitializeScript();
        }
    }

    void OnScriptLoadComplete(EngineObject asset, string assetPath, Bundle bundle)
    {
        luaScript = asset as TextAsset;
        if (luaScript == null)
        {
            Log.Error("Can not load asset bundle:" + luaScriptAssetBundleName + ", asset path:" + assetPath);
            return;
        }
        if (bundle != null) bundle.Unload(false);
        InitializeScript();
    }
}
