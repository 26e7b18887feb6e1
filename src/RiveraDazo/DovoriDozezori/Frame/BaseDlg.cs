namespace DovoriDozezoriEnter;

/// <summary>Lies over the layer; any number may be shown.</summary>
public class BaseDlg : Component
{
    public DlgId id;
    protected object _param;

    public virtual void OnShow(object obj)
    {
        _param = obj;
        gameObject.SetActive(true);
    }

    public virtual void OnHide() => gameObject.SetActive(false);

    /// <summary>Goes, and then does something.</summary>
    protected void Leave(ClipPlayer anim, Action then)
    {
        anim.Play("CenterOut");
        StartTask(UIManager.instance.AnimListener(anim, "CenterOut", then));
    }

    public virtual void Reset() => Log.Info("ReSet");
}
