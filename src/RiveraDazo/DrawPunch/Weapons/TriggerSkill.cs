/*
 * Reports whatever enters the zone on the layer "Default" or on that of the enemies, and ignores
 * other layers.
 */
namespace DrawPunchEnter;

/// <summary>Where a special blow hits.</summary>
public class TriggerSkill : Component
{
    [NotStored] public Action<GameObject> TriggerStay;

    public override void OnTriggerEnter(Collider other)
    {
        int layer = other.gameObject.layer;
        if (layer == Layers.Number("Default") || layer == Layers.Number(PlayerItemView.ENEMY_LAYER)) TriggerStay?.Invoke(other.gameObject);
    }
}
