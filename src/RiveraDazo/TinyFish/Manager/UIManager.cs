/*
 * Turns Main_ShowView and Main_CloseView events into views, kept in uiLists by name. The first
 * request starts Load, which copies the template under this object and shows it; later ones show
 * the kept copy again. Closing scales the view to zero, and with IsDispose also destroys the copy
 * and forgets the name, so the next request loads anew.
 */
using System.Collections;
using RiveraDazo.TinyFish.Common;
using RiveraDazo.TinyFish.EventArgs;

namespace RiveraDazo.TinyFish.Manager;

/// <summary>Shows and hides views that are asked for by events. The game itself has none.</summary>
public class UIManager : MonoSingleton<UIManager>
{
    [NotStored] public Dictionary<string, UIManagerModel> uiLists = new();

    public override void Awake()
    {
        EventManager.Instance.AddListener(Config.GameEventNameConst.Main_ShowView, OnShowView);
        EventManager.Instance.AddListener(Config.GameEventNameConst.Main_CloseView, OnCloseView);
    }

    /// <summary>Does nothing.</summary>
    public void Init() { }

    void OnShowView(EventBase asked)
    {
        if (asked.EventData is not ShowViewEventArgs wanted) return;
        // A request that comes while the view loads is dropped, since Load shows it at the end.
        if (!uiLists.TryGetValue(wanted.UIName, out UIManagerModel known)) StartTask(Load(wanted));
        else if (!known.IsLoading) ShowUI(known.UI);
    }

    IEnumerator Load(ShowViewEventArgs wanted)
    {
        var model = new UIManagerModel { Path = wanted.UIName, IsLoading = true, Layer = wanted.Layer };
        // Entered before the first wait, so a second request finds it and starts no second load.
        uiLists.Add(wanted.UIName, model);
        AssetRequest request = Resources.LoadLater(Config.AssetUtility.GetUIPath(wanted.ModuleName, wanted.UIName));
        while (!request.isDone) yield return null;
        // It was closed meanwhile, or there is none: then it may be asked for again.
        if (request.asset is not GameObject template || !uiLists.ContainsValue(model))
        {
            // If the view was closed and asked for again during the wait, the name belongs to a
            // newer model, which must stay.
            if (uiLists.ContainsValue(model)) uiLists.Remove(wanted.UIName);
            yield break;
        }
        (model.UI, model.IsLoading) = (Copy(template, transform), false);
        ShowUI(model.UI);
    }

    void OnCloseView(EventBase asked)
    {
        if (asked.EventData is not CloseViewEventArgs wanted || !uiLists.TryGetValue(wanted.UIName, out UIManagerModel known)) return;
        if (known.UI != null) HideUI(known.UI);
        if (!wanted.IsDispose) return;
        if (known.UI != null) Destroy(known.UI);
        uiLists.Remove(wanted.UIName);
    }

    /// <summary>
    /// Null for an object without such a component; ShowUI and HideUI then change only its scale.
    /// </summary>
    static IBaseView ViewOf(GameObject shown) => shown.GetComponents<Component>().OfType<IBaseView>().FirstOrDefault();

    public void ShowUI(GameObject shown)
    {
        shown.transform.localScale = Vector3.one;
        if (ViewOf(shown) is not { } view) return;
        // These run at each show, not just the first, so a view must bear repeated Load and Init.
        view.Load();
        view.Init();
        view.SubscribeEvents();
        view.Show();
    }

    public void HideUI(GameObject shown)
    {
        shown.transform.localScale = Vector3.zero;
        if (ViewOf(shown) is not { } view) return;
        view.UnSubscribeEvents();
        view.Hide();
    }
}
