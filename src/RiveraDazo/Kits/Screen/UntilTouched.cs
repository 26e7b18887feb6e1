namespace RiveraDazo.Kits;

/// <summary>Its object, a first hint, goes at the first touch.</summary>
public class UntilTouched : Component
{
    public override void Update()
    {
        if (Input.touchCount > 0) gameObject.SetActive(false);
    }
}
