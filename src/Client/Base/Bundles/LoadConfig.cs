using Ostrel.Base;

/// <summary>A request that waits for a bundle.</summary>
[ScriptSlots]
public struct LoadConfig
{
    public const int ALL = 0, SINGLE = 1, LEVEL = 2;

    /// <summary>Stands for a scene, which has no asset to hand over.</summary>
    public static readonly object LEVEL_OBJ = new();

    public Action<object> callback;
    public int loadType;

    public readonly AssetRequest Load(Bundle bundle, string assetName) => loadType switch
    {
        SINGLE => bundle.LoadLater(assetName),
        ALL => bundle.LoadAllLater(),
        _ => null,
    };

    public readonly object GetAsset(AssetRequest request) =>
        loadType == LEVEL ? LEVEL_OBJ
        : request is null || !request.isDone ? null
        : loadType == ALL ? request.all : request.asset;

    public readonly void Call(object o) => callback?.Invoke(o);
}
