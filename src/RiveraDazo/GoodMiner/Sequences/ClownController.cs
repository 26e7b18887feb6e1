namespace Quenmoor;

/// <summary>Runs the actions and sequences that are handed to it, and destroys them when they are complete.</summary>
public class ClownController : SceneObject, IClownController, IUpdate
{
    /// <summary>There from the scene's <c>Init</c> to its <c>OnDestroy</c>.</summary>
    public static ClownController Instance { get; set; }

    readonly List<IClown> clownList = new();

    public bool IsEmpty() => clownList.Count == 0;
    public void Run(IClown clown) => clownList.Add(clown);

    internal void Remove(IClown clown) => clownList.Remove(clown);

    void IUpdate.Update()
    {
        foreach (IClown clown in clownList.ToArray())
        {
            var inner = (IInnerClown)clown;
            if (!clown.IsRunning) inner.InnerRun();
            if (!clown.IsCompleted) continue;
            clownList.Remove(clown);
            inner.Destroy();
        }
    }
}
