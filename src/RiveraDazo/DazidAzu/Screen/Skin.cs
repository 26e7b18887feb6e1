namespace DazidAzu;

/// <summary>A panel that its button closes.</summary>
public class Skin : Component
{
    public void OnCloseClick() => gameObject.SetActive(false);
}
