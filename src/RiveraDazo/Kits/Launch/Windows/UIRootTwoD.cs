/*
 * Holds one root per TCopy and moves windows under the canvas that matches their type. Awake must
 * come first, because WindowMgr reaches SortWindow through Instance.
 */
namespace RiveraDazo.Kits.Launch;

/// <summary>The canvases of a game, one for each kind of window.</summary>
public class UIRootTwoD<TCopy> : Component where TCopy : ILaunchCopy
{
    public static UIRootTwoD<TCopy> Instance { get; private set; }

    public Canvas normalCanvas, modalCanvas, tipCanvas, systemCanvas;

    public override void Awake()
    {
        // A second root destroys its own object and leaves the first one in charge.
        if (Instance != null)
        {
            Log.Info(" UIRoot2D Already Awaked !!! ");
            DestroyNow(gameObject);
            return;
        }
        Instance = this;
        if (TCopy.keepsInterface) Persist(gameObject);
    }

    public void SortWindow(Transform winTransform, WindowType winType)
    {
        Canvas canvas = winType switch
        {
            WindowType.Normal => normalCanvas, WindowType.Modal => modalCanvas, WindowType.Tips => tipCanvas, WindowType.System => systemCanvas, _ => null,
        };
        // An unknown type or an unassigned canvas leaves the window under its present parent.
        if (canvas != null) winTransform.SetParent(canvas.transform, false);
    }
}
