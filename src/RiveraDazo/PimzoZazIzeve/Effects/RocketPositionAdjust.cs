using ZAZIzeves.Scripts.Items.BonusItems;

namespace ZAZIzeves.Scripts.Effects;

/// <summary>Keeps the picture of a lying rocket in the middle of its cell.</summary>
public class RocketPositionAdjust : Component
{
    Rocket owner;

    public override void Awake() => owner = GetComponentInParent<Rocket>(inactiveToo: true);

    public override void Update() => transform.localPosition = owner.IsHorrizontal() ? new Vector3(-0.121f, 0, 0) : Vector3.zero;
}
