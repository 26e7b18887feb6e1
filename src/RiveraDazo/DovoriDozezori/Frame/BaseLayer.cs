namespace DovoriDozezoriEnter;

/// <summary>A full screen; one at most is shown.</summary>
public class BaseLayer : Component
{
    public LayerId id;
    protected object _param;

    public virtual void OnShow(object obj)
    {
        _param = obj;
        gameObject.SetActive(true);
    }

    public virtual void OnHide(Action act = null)
    {
        gameObject.SetActive(false);
        act?.Invoke();
    }

    public virtual void Reset() { }
}
