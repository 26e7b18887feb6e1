/*
 * Picks the stage for a battle, loads it through a pooled hold and ties it to the player. Taken
 * positions are marked with OccupiedPosition before Load, because the choice of a stage and the
 * remapping of its nodes both read them. Load settles the path and starts loading, then Install
 * links the player and the hub once the object arrives. Unload undoes this and makes another Load
 * possible.
 */
namespace Ostrel.Battle;

/// <summary>Chooses and loads the stage, before everything else.</summary>
[ScriptSlots]
public class BattleLayoutLoader : LoadingTask
{
    /// <summary>For scripts.</summary>
    public static string RESOLVE_FMT = "art/maps/battle/layout/{0}v{1}.prefab";

    public BattlePlayer player;

    /// <summary>A template; "auto" chooses one, which stands here from then on.</summary>
    public string path;

    /// <summary>The number of a boss's stage. Below 1 the battle is an ordinary one.</summary>
    public int layoutID;

    /// <summary>The stage, or none.</summary>
    public GameObject battle;
    public LoadingState loadingState;

    /// <summary>Which positions are taken.</summary>
    public bool[] layout = new bool[12];

    readonly PooledHold stage = new();

    public void OccupiedPosition(int pos)
    {
        if (pos is >= 0 and < 12) layout[pos] = true;
        else Log.Warning("Position is out of range");
    }

    public void Load()
    {
        // No choice becomes an empty path, not null: null would return below with the state still
        // Unloaded, while empty ends as Loaded.
        if (path == "auto") path = Choose() ?? "";
        if (path is null || loadingState != LoadingState.Unloaded) return;
        if (path.Length == 0)
        {
            Log.Error("The battle plays without a stage: there is none to choose");
            loadingState = LoadingState.Loaded;
            return;
        }
        loadingState = LoadingState.Loading;
        stage.Load(path, Install);
    }

    string Choose()
    {
        BattleLayoutDirectory directory = player.layoutDirectory;
        if (directory == null) return null;
        return layoutID < 1 ? directory.SelectBattleLayout(layout, player.random) : directory.SelectBattleBossLayout(layout, layoutID, player.random);
    }

    void Install(GameObject arrived)
    {
        // Set before the checks, so a stage that is missing or has no hub still ends the wait,
        // with battle left null.
        loadingState = LoadingState.Loaded;
        if (arrived == null) return;
        arrived.SetActive(true);
        if (!arrived.TryGetComponent(out BattleComponentHub hub))
        {
            Log.Error("The battle plays without a stage: '" + path + "' has no BattleComponentHub");
            stage.Release();
            return;
        }
        player.hub = hub;
        hub.player = player;
        if (hub.actorManager != null) hub.actorManager.RemapNodePosition(layout);
        if (hub.weaponManager != null) hub.weaponManager.RemapNodePosition(layout);
        battle = arrived;
        arrived.transform.SetParent(player.transform, false);
        arrived.transform.localPosition = Vector3.zero;
    }

    public void Unload()
    {
        // Only an installed stage sets battle, so this must be asked before battle is cleared.
        if (battle != null) player.hub = null;
        battle = null;
        stage.Release();
        loadingState = LoadingState.Unloaded;
        // Emptied in place, so the next battle must mark its positions again.
        Array.Clear(layout);
    }

    public bool IsLoaded() => loadingState == LoadingState.Loaded;
    public void CollectLoadingTask(List<LoadingTask> taskList) { if (path is not null) taskList.Add(this); }
    public string GetResourceName() => path;
}
