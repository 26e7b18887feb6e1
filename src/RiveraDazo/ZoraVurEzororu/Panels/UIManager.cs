/*
 * Keeps one panel per class in panelsDic, under the class name, and makes it from the template of
 * that name when it is first asked for. Show and Hide both fetch the panel through TryGetPanel,
 * hand it the data and then let its own ShowPanel or HidePanel do the work, so content is already
 * set when the panel's actions run. FindAllPanel takes in panels that already lie below the
 * canvas.
 */
namespace ZoraVurEzororu;

/// <summary>Makes, shows and hides the screens. It sits on their canvas.</summary>
public class UIManager : GandryMonoSingleton<UIManager>
{
    /// <summary>By the names of their classes.</summary>
    [NotStored] public Dictionary<string, YBasePanel> panelsDic = new();

    /// <summary>Kept: it makes one that is missing, whatever it is told.</summary>
    public bool TryGetPanel<T>(out T panel, bool creatWhenNot) where T : YBasePanel
    {
        panel = panelsDic.TryGetValue(typeof(T).Name, out YBasePanel found) ? (T)found : InstantiatePanel<T>();
        return true;
    }

    public T InstantiatePanel<T>() where T : YBasePanel
    {
        string name = typeof(T).Name;
        GameObject made = Copy(ZoraVurEzororuEnter.allPrefabs.GetPrefab(name), transform);
        // Left inactive, so isShowing is false and Show goes on to fill and activate it.
        made.SetActive(false);
        made.name = name;
        var panel = made.GetComponent<T>();
        panelsDic.Add(name, panel);
        return panel;
    }

    /// <param name="isRepeatShow">Also when it is there already.</param>
    /// <param name="isTop">Before all others.</param>
    public T Show<T>(bool isRepeatShow, bool isTop, object[] data) where T : YBasePanel
    {
        TryGetPanel(out T panel, true);
        // A panel already in sight keeps its old content and place: neither the data nor isTop
        // takes effect unless isRepeatShow is set.
        if (panel.isShowing && !isRepeatShow) return panel;
        if (isTop) panel.transform.SetAsLastSibling();
        panel.InjectData(data);
        panel.ShowPanel();
        return panel;
    }

    public T ShowPanel<T>(object[] data = null) where T : YBasePanel => Show<T>(false, false, data);
    public T ShowPanel<T>(bool isRepeatShow, bool isTop, object[] data) where T : YBasePanel => Show<T>(isRepeatShow, isTop, data);

    public void Hide<T>(bool isDestroyOnPanelHide, object[] data) where T : YBasePanel
    {
        TryGetPanel(out T panel, true);
        if (isDestroyOnPanelHide)
        {
            // Must be added before HidePanel, which calls it. The entry goes at once, so the next
            // request makes a new panel instead of finding the one being destroyed.
            panel.OnPanelHide(() => Destroy(panel.gameObject));
            panelsDic.Remove(typeof(T).Name);
        }
        panel.InjectData(data);
        panel.HidePanel();
    }

    public void HidePanel<T>(bool isDestroyOnPanelHide = false, object[] data = null) where T : YBasePanel => Hide<T>(isDestroyOnPanelHide, data);

    public void FindAllPanel()
    {
        // Keyed by object name while TryGetPanel looks for the class name, so both must agree. Of
        // two with one name the later wins.
        foreach (YBasePanel panel in GetComponentsInChildren<YBasePanel>(true)) panelsDic[panel.name] = panel;
    }
}
