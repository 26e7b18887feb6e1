namespace Chores;

/// <summary>A dusty nose. Rubbed for too long it has to sneeze, and dust flies over all that was clean; a short rest calms it.</summary>
public class Sneezing : Component
{
    /// <summary>Seconds in which one can still let go, and how much faster it calms down than it gets tickled.</summary>
    const float Warning = 1.8f, Calming = 4;
    const float Swell = 0.1f, Loud = 0.7f;
    const int Spots = 7, Width = 52;

    /// <summary>The sign stands over the tool, for there the player looks, and stays within the picture.</summary>
    const float Over = 0.55f, Aside = 0.36f, Highest = 1.25f, Front = -0.6f;

    /// <summary>Seconds of rubbing that it bears; 0 for a nose that never sneezes.</summary>
    public float patience;

    /// <summary>Says that one had better stop.</summary>
    public GameObject sign;
    public ParticleSystem cloud;
    public SoundClip breath, sneeze;

    DirtyRenderComponent dirt;
    Step step;
    SoundSource sound;
    float tickled, loud;

    public bool isAboutTo => patience > 0 && tickled > patience;
    public bool isSneezing => loud > 0;

    public override void Awake() =>
        (dirt, step, sound) = (GetComponent<DirtyRenderComponent>(), GetComponentInParent<Step>(), GetComponent<SoundSource>());

    public override void Update()
    {
        if (patience == 0) return;
        GameManager game = GameManager.Instance;
        bool wasAboutTo = isAboutTo;
        loud -= Clock.deltaTime;
        if (game.State != GameState.Playing || step.IsComplete) tickled = 0;
        else tickled = Math.Max(0, tickled + Clock.deltaTime * (game.IsInDrag ? 1 : -Calming));
        if (isAboutTo && !wasAboutTo) sound.PlayOnce(breath, ChoresEnter.effectVolume);
        if (tickled > patience + Warning) Sneeze();
        if (isAboutTo || wasAboutTo) Breathe();
    }

    void Breathe()
    {
        float share = Math.Max(0, tickled - patience) / Warning;
        sign.SetActive(isAboutTo);
        Vector3 tool = GameManager.Instance.GetCleanToolPosition();
        sign.transform.position = new Vector3(Math.Clamp(tool.x, -Aside, Aside), Math.Min(tool.y + Over, Highest), Front);
        transform.localScale = Vector3.one * (1 + Swell * share);
        transform.localRotation = Rotation.Euler(0, 0, 2 * share * MathF.Sin(Clock.time * 50));
    }

    void Sneeze()
    {
        (tickled, loud) = (0, Loud);
        sound.PlayOnce(sneeze, ChoresEnter.effectVolume);
        cloud.Play();
        transform.PunchPosition(new Vector3(0, 0.16f, 0), 0.5f, 3);
        var places = new Vector2[Spots];
        for (int i = 0; i < Spots; i++) places[i] = new Vector2(Chance.Range(0.05f, 0.95f), Chance.Range(0.05f, 0.95f));
        if (dirt.Soil(Width, places) > 0) GameManager.Instance.Blunder(transform.position);
    }
}
