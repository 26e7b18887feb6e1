namespace ZizedOzoziru.QoppCore;

/// <summary>Orders screens above one another.</summary>
public class ViewStack
{
    static ViewStack sInstance;

    /// <summary>The first screen lies one above it. (The name is fixed.)</summary>
    public static int DefaultSoringOrder;

    readonly List<ViewBase> mViewList = new();

    public static ViewStack Instance => sInstance ??= new ViewStack();

    public void PushView(ViewBase view)
    {
        // One that was destroyed without being taken off has no order any more.
        view.canvas.sortingOrder = mViewList.Where(other => other != null).Select(other => other.canvas.sortingOrder).Append(DefaultSoringOrder).Max() + 1;
        mViewList.Add(view);
    }

    public void RemoveView(ViewBase view) => mViewList.Remove(view);

    /// <summary>A new screen from a template that <see cref="BundleLoader"/> has; null when it has none.</summary>
    public ViewBase LoadView(string path) => BundleLoader.Load(path).Exists(out GameObject template) ? Copy(template).GetComponent<ViewBase>() : null;

    /// <summary>Leaves the screens themselves as they are.</summary>
    public void Clean() => mViewList.Clear();
}
