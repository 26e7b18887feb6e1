namespace Engine;

/// <summary>
/// Many small things that are born, fly and fade: smoke, sparks, confetti. Pairs of numbers are the least and the most;
/// each particle takes its own in between. All settings may change while it plays and then hold for new particles.
/// </summary>
public sealed partial class ParticleSystem : Renderer
{
    /// <summary>Seconds of one round of emission.</summary>
    public float duration = 5;
    public bool loop = true;

    /// <summary>Seconds between play and the first particle.</summary>
    public float delay;

    /// <summary>Plays by itself whenever it is switched on.</summary>
    public bool playOnStart = true;

    /// <summary>Goes on while the game's time stands still.</summary>
    public bool unscaledTime;

    public Vector2 lifetime = new(5, 5);

    /// <summary>Metres a second.</summary>
    public Vector2 speed = new(5, 5);
    public Vector2 size = Vector2.one;

    /// <summary>Degrees at birth, and degrees a second.</summary>
    public Vector2 turn, spin;

    public Color startColor = Color.white;

    /// <summary>Each particle takes one of these, times the start colour. Empty: all alike.</summary>
    public List<Color> colors = new();

    /// <summary>Multiplied with the colour from birth to end.</summary>
    public Gradient colorOverLife = new();

    /// <summary>Multiplied with the size from birth (0) to end (1); without keys the size stays.</summary>
    public Curve sizeOverLife = new();

    /// <summary>Times the earth's pull; below 0 rises.</summary>
    public float gravity;

    /// <summary>Particles stay behind when the object moves, instead of moving along.</summary>
    public bool inWorld;

    /// <summary>The most that live at one time.</summary>
    public int maxParticles = 1000;

    /// <summary>New particles a second.</summary>
    public float rate = 10;
    public List<ParticleBurst> bursts = new();

    /// <summary>Off, it plays on without new particles of its own.</summary>
    public bool emits = true;

    public EmitterShape shape = EmitterShape.Cone;

    /// <summary>Half the opening of the cone, in degrees.</summary>
    public float angle = 25;

    /// <summary>Of cone, sphere and circle; half the length of the edge.</summary>
    public float radius = 0.5f;
    public Vector3 box = Vector3.one;

    /// <summary>The picture of each particle; without one the material's own.</summary>
    public Sprite sprite;

    /// <summary>Columns and rows of a picture that holds several; they are shown in turn over the lifetime.</summary>
    public Vector2Int sheet = Vector2Int.one;

    /// <summary>How often the sheet is run through in a lifetime.</summary>
    public float sheetRounds = 1;

    public ParticleLook look;

    /// <summary>For stretched ones: seconds of their way that they are long.</summary>
    public float stretch = 0.1f;
    public Mesh mesh;

    /// <summary>Comes once after each play, when the last particle is gone.</summary>
    public BoundEvent stopped = new();

    /// <summary>Start of the random numbers. 0: each system has its own.</summary>
    public int seed;
}
