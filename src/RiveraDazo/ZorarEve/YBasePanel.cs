namespace ZorarEve;

/// <summary>A panel that tells when it comes and goes.</summary>
public class YBasePanel : Component
{
    [NotStored] public Action OnPanelShow, OnPanelHide;

    public virtual void ShowPanel()
    {
        gameObject.SetActive(true);
        OnPanelShow?.Invoke();
    }

    public virtual void HidePanel()
    {
        gameObject.SetActive(false);
        OnPanelHide?.Invoke();
    }
}
