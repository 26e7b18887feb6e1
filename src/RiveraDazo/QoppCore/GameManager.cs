/*
 * Subscribes to the low-memory event in Awake and unsubscribes in OnDestroy.
 */
namespace ZizedOzoziru.QoppCore;

public class GameManager : BaseManager
{
    public override void Awake() => Application.lowMemory += OnLowMemory;

    public void Init() { }

    /// <summary>(The name is fixed.)</summary>
    public void Destory() { }

    public void OnLowMemory() { }

    public override void OnDestroy()
    {
        // The static event would otherwise keep this destroyed component reachable.
        Application.lowMemory -= OnLowMemory;
        Log.Info("~GameManager was destroyed");
    }
}
