namespace RunAndShootEnter;

/// <summary>A screen, a dialog or a tip. What it does when it is shown begins in its own <see cref="Component.OnEnable"/>.</summary>
public abstract class AbstractUIWindow : Component
{
    public GameObject getGameObject => gameObject;

    public virtual void Show() => gameObject.SetActive(true);
    public virtual void Hide() => gameObject.SetActive(false);
}
