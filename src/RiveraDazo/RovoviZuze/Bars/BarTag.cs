/*
 * Lets a hero pick up a bar by touch: the trigger gives the parent Bar's transform to hero.Add if
 * their colours match or the bar is common.
 */
namespace RiveraDazo.RovoviZuze.Game.Script.Tag;

/// <summary>The part of a bar that heroes touch.</summary>
public class BarTag : Component
{
    [NotStored] public Bar bar;

    public override void Awake() => bar = GetComponentInParent<Bar>();

    public override void OnTriggerEnter(Collider other)
    {
        if (bar.IsUsed || !other.TryGetComponent(out PlayerHeroComponent hero)) return;
        if (bar.GetColor() == hero.ColorType || bar.GetColor() == BarColorType.Common) hero.Add(bar.transform);
    }
}
