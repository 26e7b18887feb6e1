namespace Chores;

/// <summary>An animal that kicks mud at what is being cleaned, unless the tool has just scared it.</summary>
public class MudThrower : Component
{
    /// <summary>How high the mud flies, how long, and how far from the middle it lands.</summary>
    const float High = 0.5f, Flight = 0.7f, Spread = 0.5f;

    /// <summary>The tool keeps it quiet for so many seconds, from so many metres.</summary>
    const float Scared = 4, Near = 0.6f;

    /// <summary>Seconds between two throws, and how wide a spot is, in pixels.</summary>
    public float interval = 4;
    public int width = 44;

    /// <summary>What flies, and the spray where it lands.</summary>
    public GameObject mud;
    public ParticleSystem splash;
    public SoundSource sound;

    float waited;

    public override void Update()
    {
        GameManager game = GameManager.Instance;
        if (game.State != GameState.Playing) return;
        if (Vector3.Distance(transform.position, game.GetCleanToolPosition()) < Near) waited = interval - Scared;
        if ((waited += Clock.deltaTime) < interval) return;
        waited = 0;
        Throw(transform.position, new Vector3(Chance.Range(-Spread, Spread), Chance.Range(-Spread, Spread), -0.3f));
    }

    void Throw(Vector3 from, Vector3 to)
    {
        transform.PunchScale(transform.localScale * 0.3f, 0.3f);
        mud.SetActive(true);
        Tweens.To(() => 0f, share => mud.transform.SetPose(Vector3.Lerp(from, to, share) + Vector3.up * (High * 4 * share * (1 - share)), Rotation.identity), 1, Flight)
            .Ease(Ease.Linear).TiedTo(mud).OnEnd(() => Land(to));
    }

    void Land(Vector3 place)
    {
        mud.SetActive(false);
        splash.transform.SetPose(place, Rotation.identity);
        splash.Emit(9);
        sound.Play();
        if (GameManager.Instance.State != GameState.Playing || !Physics.Raycast(place + Vector3.back, Vector3.forward, out RayHit hit, 3, LayerDefine.dirt)) return;
        if (!hit.collider.GetComponentInParent<Step>().IsComplete) hit.collider.GetComponent<DirtyRenderComponent>().Soil(hit.textureCoord, width);
    }
}
