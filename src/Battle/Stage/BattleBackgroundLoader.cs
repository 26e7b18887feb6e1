namespace Ostrel.Battle;

/// <summary>Loads what is behind the stage.</summary>
[ScriptSlots]
public class BattleBackgroundLoader : LoadingTask
{
    public BattlePlayer player;
    public GameObject background;
    public LoadingState loadingState;
    public string path;
    public float Yoffset;

    public void SetGray(bool _flag) { }
    public void SetColor(Color _color) { }
    public void Load() { }
    public void Unload() { }
    public bool IsLoaded() => true;
    public void CollectLoadingTask(List<LoadingTask> taskList) { }
    public string GetResourceName() => path;
}
