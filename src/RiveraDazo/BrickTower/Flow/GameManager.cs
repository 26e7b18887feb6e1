namespace BrickTower;

/// <summary>Marks an object that survives scene changes, and knows where debris and effects belong.</summary>
public class GameManager : Component
{
    Transform debrisArea, fxArea;

    public Transform DebrisArea => debrisArea != null ? debrisArea : debrisArea = GameObject.Find("Debris Area").transform;
    public Transform FxArea => fxArea != null ? fxArea : fxArea = GameObject.Find("FX Area").transform;

    public override void Awake() => Persist(gameObject);
}
