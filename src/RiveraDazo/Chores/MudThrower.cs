namespace Chores;

/// <summary>
/// An animal that kicks mud at what is being cleaned. A tool held where the mud will land sends it back; one that comes close scares it.
/// Its first mud waits in the air for that, and a hand shows the way.
/// </summary>
public class MudThrower : Component
{
    /// <summary>How high the mud flies, how long there and back, and how far from the middle it lands.</summary>
    const float High = 0.5f, Flight = 1.2f, Return = 0.35f, Spread = 0.5f;

    /// <summary>The tool keeps it quiet for so many seconds, from so many metres, and its own mud for longer.</summary>
    const float Scared = 4, Near = 0.6f, Struck = 9;

    /// <summary>How near the tool must be to catch the mud, in metres.</summary>
    const float Catch = 0.42f;

    /// <summary>Seconds until the first throw, and of the hand's way with a rest at its end.</summary>
    const float First = 2, HandSeconds = 1.1f, HandRests = 0.7f;

    /// <summary>How that one hangs over its place, and where the hand comes from.</summary>
    static readonly Vector3 hanging = new(0.13f, 0.24f, -0.3f), tray = new(0, -1.3f, -0.9f);

    /// <summary>What it leaves: rings of spots, by metres from the middle, number, and width in pixels, and how much wider their dark edge is.</summary>
    static readonly (float away, int count, int width)[] rings = [(0, 1, 26), (0.08f, 7, 24), (0.15f, 9, 15), (0.25f, 4, 8)];
    const int Edge = 7, Gloss = 5;
    static readonly Color dark = new(0.36f, 0.24f, 0.15f), brown = new(0.6f, 0.43f, 0.27f), light = new(0.78f, 0.62f, 0.45f);

    /// <summary>Seconds between two throws.</summary>
    public float interval = 4;

    /// <summary>What flies, where it will land, the hand that holds a tool there, and the spray.</summary>
    public GameObject mud, mark, hand;
    public ParticleSystem splash;
    public SoundSource sound;
    public SoundClip caught;

    Tween flight;
    Vector3 lesson;
    float waited, shown;
    bool isLearnt, isHanging;

    /// <summary>Its mud hangs or flies, and wants to be caught.</summary>
    public bool isThrown => mark.activeSelf;

    static Vector2 tool => GameManager.Instance.GetCleanToolPosition();

    static bool IsCaught(Vector3 place) => GameManager.Instance.IsInDrag && Vector2.Distance(tool, place) < Catch;

    public override void Update()
    {
        GameManager game = GameManager.Instance;
        if (!game.IsWashing) Drop();
        else if (isHanging) Hang();
        else
        {
            if (isLearnt && game.IsInDrag && Vector3.Distance(transform.position, game.GetCleanToolPosition()) < Near) Rest(Scared);
            if ((waited += Clock.deltaTime) < (isLearnt ? interval : First) || mud.activeSelf) return;
            waited = 0;
            // Away from the tool at first: whoever catches by chance learns nothing.
            lesson = new Vector3(tool.x > 0 ? -Spread : Spread, 0.2f, -0.3f);
            Throw(isLearnt ? new Vector3(Chance.Range(-Spread, Spread), Chance.Range(-Spread, Spread), -0.3f) : lesson);
        }
    }

    /// <summary>Nothing flies on over a thing that is done.</summary>
    void Drop()
    {
        flight?.Stop();
        isHanging = false;
        waited = 0;
        foreach (GameObject part in new[] { mud, mark, hand }) part.SetActive(false);
    }

    void Rest(float seconds) => waited = Math.Min(waited, interval - seconds);

    void Throw(Vector3 to)
    {
        transform.PunchScale(transform.localScale * 0.3f, 0.3f);
        Mark(to);
        mark.SetActive(true);
        Fly(transform.position, isLearnt ? to : to + hanging, Flight, () => Land(to));
    }

    void Fly(Vector3 from, Vector3 to, float seconds, Action landed)
    {
        mud.SetActive(true);
        Vector3 target = mark.transform.position;
        flight = Tweens.To(() => 0f, share =>
        {
            mud.transform.SetPose(Vector3.Lerp(from, to, share) + Vector3.up * (High * 4 * share * (1 - share)), Rotation.Euler(0, 0, share * 400));
            mark.transform.SetPose(target, Rotation.identity);
        }, 1, seconds).Ease(Ease.Linear).TiedTo(mud).OnEnd(landed);
    }

    /// <summary>Again and again, as its parent walks on.</summary>
    void Mark(Vector3 place) => mark.transform.SetPose(place + Vector3.back * 0.2f, Rotation.identity);

    void Hang()
    {
        if (IsCaught(lesson))
        {
            isHanging = false;
            hand.SetActive(false);
            Land(lesson);
            return;
        }
        shown += Clock.deltaTime;
        float share = Math.Min(1, shown % (HandSeconds + HandRests) / HandSeconds);
        mud.transform.SetPose(lesson + hanging + Vector3.up * (0.03f * MathF.Sin(shown * 6)), Rotation.identity);
        Mark(lesson);
        hand.SetActive(true);
        hand.transform.SetPose(Vector3.Lerp(tray, lesson with { z = tray.z }, share * share * (3 - 2 * share)), Rotation.identity);
    }

    void Land(Vector3 place)
    {
        if (IsCaught(place))
        {
            isLearnt = true;
            mark.SetActive(false);
            sound.PlayOnce(caught, ChoresEnter.effectVolume);
            Fly(place, transform.position, Return, Strike);
            return;
        }
        if (!isLearnt)
        {
            (isHanging, shown) = (true, 0);
            return;
        }
        mark.SetActive(false);
        Splash(place);
        if (!Hits(place, out RayHit hit)) return;
        Soil(place, hit.collider.GetComponent<DirtyRenderComponent>());
        GameManager.Instance.Blunder(place);
    }

    static bool Hits(Vector3 place, out RayHit hit) => Physics.Raycast(place + Vector3.back, Vector3.forward, out hit, 3, LayerDefine.dirt);

    static void Soil(Vector3 place, DirtyRenderComponent thing)
    {
        var spots = new List<(Vector2 place, int width)>();
        foreach ((float away, int count, int width) in rings)
            for (int i = 0; i < count; i++)
            {
                float angle = MathF.Tau * (i + Chance.Range(-0.3f, 0.3f)) / count, far = away * Chance.Range(0.8f, 1.2f);
                // Each by a ray of its own: the dirt's picture is stretched over the thing, and one large disc would be too.
                if (Hits(place + new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0) * far, out RayHit hit)) spots.Add((hit.textureCoord, width));
            }
        thing.Splash(dark, spots.Select(s => (s.place, s.width + Edge)));
        thing.Splash(brown, spots);
        thing.Splash(light, spots.Take(rings[1].count / 2).Select(s => (s.place, Gloss)));
    }

    void Strike()
    {
        Splash(transform.position);
        transform.PunchPosition(new Vector3(0, 0.35f, 0), 0.7f, 2);
        Rest(Struck);
    }

    void Splash(Vector3 place)
    {
        mud.SetActive(false);
        splash.transform.SetPose(place, Rotation.identity);
        splash.Emit(12);
        sound.Play();
    }
}
