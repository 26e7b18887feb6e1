namespace RiveraDazo.Kits;

/// <summary>Its object is there only when the client was started for developers.</summary>
public class ForDevelopers : Component
{
    public override void Awake() => gameObject.SetActive(Host.current.options.developer);
}
