namespace RuduvOdururoEnter;

/// <summary>The models of all rooms.</summary>
public class SceneControl : Component
{
    public static SceneControl _instance;

    public RenderTarget sceneRender;
    public Transform sceneCamera, All;
    public List<TransInfo> Things = new();
    public List<Lock> allLocks = new();
    public List<GameObject> sceneLock = new();

    public override void Awake() => _instance = this;
}
