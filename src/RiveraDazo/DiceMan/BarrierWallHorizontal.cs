/*
 * Moves along axis 0 towards 8 or -8 and back again, until OnDestroy stops the tween.
 */
namespace DiceMan;

/// <summary>Glides from side to side.</summary>
public class BarrierWallHorizontal : Component
{
    public bool isLeftSide;

    public override void Start() => transform.TweenPositionAxis(0, isLeftSide ? 8 : -8, 10).Loop(-1, backAndForth: true);
    public override void OnDestroy() => Tweens.Stop(transform);
}
