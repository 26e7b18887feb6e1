namespace SwordCutRun;

/// <summary>What one sees of the sword's length: it turns to gold and then to violet as it grows, and what a hit takes breaks off.</summary>
public class Blade : Component
{
    /// <summary>How the lost piece flies off: metres a second, and degrees a second around all axes.</summary>
    static readonly Vector3 off = new(3.2f, 5.5f, -2.5f), tumbles = new(60, 40, 420);

    const float PieceSeconds = 1.1f;

    /// <summary>The sound of a sword that changes its colour.</summary>
    const int Sound = 4;

    /// <summary>The popup stands so far from the middle, where the sword does not lean.</summary>
    const float Beside = 1.25f;

    public PlayerCtrl player;
    public MeshRenderer steel;

    /// <summary>One for each step of growth; the first is the new sword's.</summary>
    public List<Color> colors = new();

    /// <summary>The length from one colour to the next.</summary>
    public float step = 100;

    /// <summary>Sparks along the blade when it changes.</summary>
    public ParticleSystem sparks;

    /// <summary>The piece that breaks off. Its mesh is a blade of <see cref="pieceLength"/> metres, which begins at <see cref="pieceStart"/>.</summary>
    public Body piece;
    public float pieceStart = 0.12f, pieceLength = 0.8f;

    /// <summary>The red edge around the picture.</summary>
    public Animator hurt;

    /// <summary>Where the popup comes.</summary>
    public Transform score;

    float reach;
    int color;
    Tween hides;

    public override void Update()
    {
        float now = player.reach, lost = reach - now;
        reach = now;
        bool isPlayed = SceneMgr.Instance != null && (SceneMgr.Instance.isRunning || GameMgr.Instance.isOver);
        if (isPlayed && lost > 0.01f) Break(lost);
        int next = Math.Min((int)(player.length / step), colors.Count - 1);
        if (next != color) Paint(next, isPlayed && next > color);

        float lean = Maths.DeltaAngle(0, player.sword.localEulerAngles.z);
        if (Math.Abs(lean) < 5) return;
        Vector3 place = score.localPosition;
        place.x = lean > 0 ? Beside : -Beside;
        score.localPosition = place;
    }

    void Paint(int next, bool isLonger)
    {
        steel.material.color = colors[color = next];
        if (!isLonger) return;
        sparks.gameObject.SetActive(true);
        sparks.Play();
        SoundMgr.Instance.PlayAudio(Sound, 1, false);
    }

    /// <param name="lost">Metres.</param>
    void Break(float lost)
    {
        float scale = lost / pieceLength;
        Transform blade = steel.transform;
        piece.gameObject.SetActive(true);
        piece.transform.SetPose(blade.position + blade.up * (reach - pieceStart * scale), blade.rotation);
        piece.transform.localScale = new Vector3(1.2f, scale, 1.2f);
        piece.GetComponent<MeshRenderer>().material.color = colors[color];
        int side = blade.up.x > 0 ? 1 : -1;
        (piece.velocity, piece.angularVelocity) = (new Vector3(side * off.x, off.y, off.z), new Vector3(tumbles.x, tumbles.y, -side * tumbles.z) * Maths.ToRadians);
        hurt.Play("HittedEffect", 0, 0);
        hides?.Stop();
        hides = Tweens.Later(PieceSeconds, () => piece.gameObject.SetActive(false)).TiedTo(this);
    }
}
