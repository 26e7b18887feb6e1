namespace Engine;

/// <summary>Holds a point of a rope at an object, which may change in play.</summary>
[Serializable]
public sealed class RopeTie
{
    [Stored("target")] Transform _target;
    [Stored("offset")] Vector3 _offset;
    [Stored("keepsPlace")] bool _keepsPlace = true;

    /// <summary>Which point of the rope: 0 is its beginning, 1 its end.</summary>
    public float at;

    /// <summary>The target's <see cref="Body"/> is pulled in turn. Otherwise the rope follows and pulls nothing.</summary>
    public bool pullsBody;

    /// <summary>How far the rope gives way beside the tie, in metres a newton; 0 is stiff.</summary>
    public float softness;

    internal RopeBody rope;
    internal bool isMeasured;

    public RopeTie() { }
    public RopeTie(float at, Transform target) => (this.at, _target) = (at, target);

    /// <summary>Nothing is held while there is none.</summary>
    public Transform target
    {
        get => _target;
        set
        {
            _target = value;
            isMeasured = false;
            if (rope != null) Measure();
        }
    }

    /// <summary>Where the rope is held, as the target sees it. Unless it is set, it is where the rope is when the tie begins.</summary>
    public Vector3 offset
    {
        get => _offset;
        set => (_offset, _keepsPlace) = (value, false);
    }

    internal int particle => Math.Clamp((int)MathF.Round(at * (rope.particleCount - 1)), 0, rope.particleCount - 1);
    internal Vector3 point => _target.TransformPoint(_offset);

    internal void Measure()
    {
        if (isMeasured || _target == null) return;
        isMeasured = true;
        if (_keepsPlace) _offset = _target.InverseTransformPoint(rope.PlaceOf(particle));
    }
}
