namespace ZAZIzeves.Scripts.Popups;

/// <summary>What cannot be seen catches no touch.</summary>
public class AlphaHit : Component
{
    Image image;

    public override void Awake() => image = GetComponent<Image>();
    public override void Update() => image.raycastTarget = image.color.a != 0;
}
