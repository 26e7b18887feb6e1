namespace BrickTower;

/// <summary>Marks an object that survives scene changes, and knows where debris and effects belong.</summary>
public class GameManager : Component
{
    Transform debrisArea, fxArea;

    public Transform DebrisArea => debrisArea != null ? debrisArea : debrisArea = transform.Find("Debris Area");
    public Transform FxArea => fxArea != null ? fxArea : fxArea = transform.Find("FX Area");

    public override void Awake() => Persist(gameObject);
}
