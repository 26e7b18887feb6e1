namespace Chores;

/// <summary>An animal that kicks mud at what is being cleaned. A tool held where the mud will land sends it back; one that comes close scares it.</summary>
public class MudThrower : Component
{
    /// <summary>How high the mud flies, how long there and back, and how far from the middle it lands.</summary>
    const float High = 0.5f, Flight = 1.2f, Return = 0.35f, Spread = 0.5f;

    /// <summary>The tool keeps it quiet for so many seconds, from so many metres, and its own mud for longer.</summary>
    const float Scared = 4, Near = 0.6f, Struck = 9;

    /// <summary>How near the tool must be to catch the mud, in metres.</summary>
    const float Catch = 0.42f;

    /// <summary>Seconds between two throws, and how wide a spot is, in pixels.</summary>
    public float interval = 4;
    public int width = 60;

    /// <summary>What flies, where it will land, and the spray there.</summary>
    public GameObject mud, mark;
    public ParticleSystem splash;
    public SoundSource sound;
    public SoundClip caught;

    float waited;

    static Vector2 tool => GameManager.Instance.GetCleanToolPosition();

    public override void Update()
    {
        GameManager game = GameManager.Instance;
        if (game.State != GameState.Playing) return;
        if (game.IsInDrag && Vector3.Distance(transform.position, game.GetCleanToolPosition()) < Near) Rest(Scared);
        if ((waited += Clock.deltaTime) < interval) return;
        waited = 0;
        Throw(new Vector3(Chance.Range(-Spread, Spread), Chance.Range(-Spread, Spread), -0.3f));
    }

    void Rest(float seconds) => waited = Math.Min(waited, interval - seconds);

    void Throw(Vector3 to)
    {
        transform.PunchScale(transform.localScale * 0.3f, 0.3f);
        Mark(to);
        mark.SetActive(true);
        Fly(transform.position, to, Flight, () => Land(to));
    }

    void Fly(Vector3 from, Vector3 to, float seconds, Action landed)
    {
        mud.SetActive(true);
        Tweens.To(() => 0f, share =>
        {
            mud.transform.SetPose(Vector3.Lerp(from, to, share) + Vector3.up * (High * 4 * share * (1 - share)), Rotation.identity);
            Mark(to);
        }, 1, seconds).Ease(Ease.Linear).TiedTo(mud).OnEnd(landed);
    }

    /// <summary>Again and again, as its parent walks on.</summary>
    void Mark(Vector3 place) => mark.transform.SetPose(place + Vector3.back * 0.2f, Rotation.identity);

    void Land(Vector3 place)
    {
        mark.SetActive(false);
        GameManager game = GameManager.Instance;
        if (game.State == GameState.Playing && game.IsInDrag && Vector2.Distance(tool, place) < Catch)
        {
            sound.PlayOnce(caught, ChoresEnter.effectVolume);
            Fly(place, transform.position, Return, Strike);
            return;
        }
        Splash(place);
        if (game.State != GameState.Playing || !Physics.Raycast(place + Vector3.back, Vector3.forward, out RayHit hit, 3, LayerDefine.dirt)) return;
        if (!hit.collider.GetComponentInParent<Step>().IsComplete && hit.collider.GetComponent<DirtyRenderComponent>().Soil(width, hit.textureCoord) > width * width / 5) game.Blunder();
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
