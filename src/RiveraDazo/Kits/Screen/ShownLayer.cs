namespace RiveraDazo.Kits;

/// <summary>A full screen of a <see cref="ScreenStack"/>; one at most is shown.</summary>
public abstract class ShownLayer : Component
{
    /// <summary>What it was shown with.</summary>
    protected object _param;

    public virtual void OnShow(object param)
    {
        _param = param;
        gameObject.SetActive(true);
    }

    public virtual void OnHide(Action callback = null)
    {
        gameObject.SetActive(false);
        callback?.Invoke();
    }

    public virtual void Reset() { }
}
