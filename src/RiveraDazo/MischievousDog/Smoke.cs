namespace MischievousDog;

/// <summary>Goes by itself. (The names are fixed.)</summary>
public class Smoke : Component
{
    public bool autoDestory;
    public float destoryTime = 2;

    public override void Start() { if (autoDestory) CallLater(nameof(DestorySelf), destoryTime); }

    public void DestorySelf() => Destroy(gameObject);
}
