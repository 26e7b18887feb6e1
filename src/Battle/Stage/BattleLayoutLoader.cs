namespace Ostrel.Battle;

/// <summary>Loads the stage, first of all.</summary>
[ScriptSlots]
public class BattleLayoutLoader : LoadingTask
{
    public BattlePlayer player;

    /// <summary>A template, or "auto".</summary>
    public string path;
    public int layoutID;
    public GameObject battle;
    public LoadingState loadingState;

    /// <summary>Which positions are taken.</summary>
    public bool[] layout = new bool[12];

    public void OccupiedPosition(int pos) { }
    public void Load() { }
    public void Unload() { }
    public bool IsLoaded() => true;
    public void CollectLoadingTask(List<LoadingTask> taskList) { }
    public string GetResourceName() => path;
}
