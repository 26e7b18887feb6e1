namespace vuskVuduzUzizo.Scripts;

/// <summary>A card that lies among others.</summary>
public class CardBehavior : Component
{
    [NotStored] public SpriteRenderer SRender;

    public override void Awake() => SRender = GetComponent<SpriteRenderer>();

    /// <summary>Has no effect.</summary>
    public void SubSortOrder() { }
}
