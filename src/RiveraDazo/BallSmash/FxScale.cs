/*
 * Blends the target's local scale between two absolute sizes, so whatever scale it had before is
 * overwritten from the first Update.
 */
namespace BallSmash;

/// <summary>Scales its target.</summary>
public class FxScale : Effect
{
    public Vector3 _from, _to;

    public FxScale(Vector3 from, Vector3 to, float time, bool next) : base(time, next) => (_from, _to) = (from, to);
    public FxScale(float from, float to, float time, bool next) : this(Vector3.one * from, Vector3.one * to, time, next) { }

    public override void Update() => GetTargetObj().transform.localScale = _from + GetCoeff() * (_to - _from);
}
