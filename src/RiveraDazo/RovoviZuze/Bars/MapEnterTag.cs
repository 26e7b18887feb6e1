/*
 * Passes a hero who touches it to the parent MapEnterManager, which enters him and grows bars of
 * his colour.
 */
namespace RiveraDazo.RovoviZuze.Game.Script.Tag;

/// <summary>Where one comes into an area.</summary>
public class MapEnterTag : Component
{
    [NotStored] public MapEnterManager mapEnterManager;

    public override void Awake() => mapEnterManager = GetComponentInParent<MapEnterManager>();

    public override void OnTriggerEnter(Collider other)
    {
        if (other.GetComponent<PlayerHeroComponent>() == null) return;
        mapEnterManager.OnPlayerEnter(other.transform);
        // Closes the DoorEnterStopTag doors of the whole scene, not just this area's.
        if (other.tag == "MainPlayer") mapEnterManager.CloseAllDoorEnter();
    }
}
