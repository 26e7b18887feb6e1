/*
 * Moves a saw along one axis without end while it spins, and kills the hero on touch; TakeEffect
 * is not overridden, so the weapon's call to it does nothing.
 */
namespace RiveraDazo.Kits.Teleport;

/// <summary>A saw that runs to and fro.</summary>
public class Gear : PropBase
{
    /// <summary>Seconds for one way of so many metres.</summary>
    public float internalTime = 1, moveLength = 0.5f;
    public bool startToLeftOrDown, isUpDown;
    Tween s;

    public override void Start()
    {
        int axis = isUpDown ? 1 : 0;
        // From x = 2 with the default length it runs to 2.5, or to 1.5 with startToLeftOrDown.
        float to = transform.position[axis] + (startToLeftOrDown ? -moveLength : moveLength);
        s = Tweens.Sequence().Wait(1.5f).Append(transform.TweenPositionAxis(axis, to, internalTime).Ease(Ease.Linear)).Loop(-1, backAndForth: true).TiedTo(gameObject);
    }

    public override void Update() => transform.Rotate(Vector3.forward, 200 * Clock.deltaTime, inWorld: true);
    public override void OnCollisionEnter(Collision other) => KillsHero(other);

    public override void OnDestroy()
    {
        Tweens.Stop(transform);
        s?.Stop();
    }
}
