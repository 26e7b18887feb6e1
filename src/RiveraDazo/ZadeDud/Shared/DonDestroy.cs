namespace RiveraDazo.ZadeDud;

/// <summary>Its object outlives scenes.</summary>
public class DonDestroy : Component
{
    public override void Awake() => Persist(gameObject);
}
