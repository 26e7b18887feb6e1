namespace RiveraDazo.Kits;

/// <summary>
/// Full screens, one at a time, and dialogs over them. Each is alone of its class: it stands in the template from the start, or is
/// copied when it is first shown.
/// </summary>
/// <param name="template">Finds what to copy, by the name of the class; null when there is nothing.</param>
public sealed class ScreenStack(Func<string, GameObject> template)
{
    public readonly Dictionary<Type, ShownLayer> layers = new();
    public readonly Dictionary<Type, ShownDialog> dialogs = new();

    /// <summary>None after one was asked for that does not exist.</summary>
    public ShownLayer layer { get; private set; }

    /// <summary>In the order of showing. Kept: one that hid itself and is shown again stands here twice.</summary>
    public readonly List<ShownDialog> shown = new();

    public void AddLayers(Transform root) => Register(root, layers);
    public void AddDialogs(Transform root) => Register(root, dialogs);

    static void Register<T>(Transform root, Dictionary<Type, T> known) where T : Component
    {
        foreach (T found in root.GetComponentsInChildren<T>(true))
            if (known.TryAdd(found.GetType(), found)) found.gameObject.SetActive(false);
    }

    /// <param name="complaint">Stands before the name of a class without a template.</param>
    T Find<T, TKind>(Dictionary<Type, TKind> known, Transform root, string complaint) where T : TKind where TKind : Component
    {
        if (known.TryGetValue(typeof(T), out TKind found)) return (T)found;
        GameObject asset = template(typeof(T).Name);
        if (asset == null)
        {
            Log.Error(complaint + typeof(T).Name);
            return null;
        }
        var made = Copy(asset, root).GetComponent<T>();
        known[typeof(T)] = made;
        return made;
    }

    public void ShowLayer<T>(Transform root, object param) where T : ShownLayer
    {
        if (layer != null) layer.OnHide();
        layer = null;
        layer = Find<T, ShownLayer>(layers, root, "Not Find Layer:");
        if (layer != null) layer.OnShow(param);
    }

    public void HideLayer<T>(bool destroy) where T : ShownLayer
    {
        if (!layers.TryGetValue(typeof(T), out ShownLayer found)) return;
        found.OnHide();
        if (layer == found) layer = null;
        if (!destroy) return;
        layers.Remove(typeof(T));
        Destroy(found.gameObject);
    }

    /// <param name="again">Shows one anew that is on the screen.</param>
    public void ShowDialog<T>(Transform root, object param, bool again = false) where T : ShownDialog
    {
        if (!again && dialogs.TryGetValue(typeof(T), out ShownDialog known) && known.gameObject.activeInHierarchy) return;
        var dialog = Find<T, ShownDialog>(dialogs, root, "Not Find dlg:");
        if (dialog == null) return;
        dialog.OnShow(param);
        shown.Add(dialog);
    }

    public void HideDialog<T>(bool destroy) where T : ShownDialog => Hide(shown.FindIndex(d => d.GetType() == typeof(T)), destroy);

    /// <summary>The last one that can be seen.</summary>
    public void HideTop(bool destroy) => Hide(shown.FindLastIndex(d => d.gameObject.activeInHierarchy), destroy);

    void Hide(int index, bool destroy)
    {
        if (index < 0) return;
        ShownDialog dialog = shown[index];
        dialog.OnHide();
        shown.RemoveAt(index);
        if (!destroy) return;
        dialogs.Remove(dialog.GetType());
        Destroy(dialog.gameObject);
    }

    public bool showsDialog => shown.Exists(d => d.gameObject.activeInHierarchy);
}
