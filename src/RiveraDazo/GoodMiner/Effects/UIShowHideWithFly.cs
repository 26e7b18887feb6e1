/*
 * Moves a window between the origin and a point that lies the given distance away.
 */
namespace GoodMiner;

/// <summary>Flies to the world's origin and away from there.</summary>
public class UIShowHideWithFly : UIShowHideBaseEffect
{
    public Vector2 dirVecIn = new(0, 1), dirVecOut = new(0, 1);

    /// <summary>World units.</summary>
    public float distance = 10;

    public override void OnEnable()
    {
        transform.position = Away(dirVecIn);
        Play(transform.TweenPosition(Vector3.zero, durationIn));
    }

    public override void CloseWithEffect(Action action) => Play(transform.TweenPosition(Away(dirVecOut), durationOut), action);

    /// <summary>
    /// Only the direction counts, not its length: (0, 1) and (0, 5) both give (0, 10, 0) at
    /// distance 10.
    /// </summary>
    Vector3 Away(Vector2 way) => way.normalized * distance;
}
