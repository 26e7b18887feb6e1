namespace ZizedOzoziru.QoppCore;

/// <summary>A screen on a canvas of its own.</summary>
public class ViewBase : Component
{
    protected Canvas mCanvas;
    protected Rectangle mRectTransform;

    public Canvas canvas => mCanvas;

    public override void Awake() => (mCanvas, mRectTransform) = (GetComponent<Canvas>(), (Rectangle)transform);

    /// <summary>Puts it above all others.</summary>
    public virtual void ShowToTop() => ViewStack.Instance.PushView(this);

    public void Remove()
    {
        ViewStack.Instance.RemoveView(this);
        DestroyNow(gameObject);
    }
}
