using RiveraDazo.RovoviZuze.Game.Script;

/// <summary>Lets the player hear what becomes of his bars, and shows what he lacks where a step stops him.</summary>
public class PackSounds : Component
{
    /// <summary>Notes of a scale that never sounds wrong, in half tones.</summary>
    static readonly int[] scale = [0, 2, 4, 7, 9];

    const int Highest = 14;

    public SoundSource picked, spent;
    public SoundClip spilt, refused;

    /// <summary>A thought of the bars that he lacks, and how many.</summary>
    public GameObject lack;
    public TextMesh number;

    PlayerHeroComponent hero;
    PlayerMoveComponent steps;
    int count;

    public override void Awake()
    {
        hero = GetComponent<PlayerHeroComponent>();
        steps = GetComponent<PlayerMoveComponent>();
    }

    public override void Update()
    {
        ShowLack();
        int before = count;
        count = hero.Count;
        if (count == before || !GameApplicationManager.Instance.GameIsRunning) return;
        if (count == 0 && before > 1) spent.PlayOnce(spilt);
        else Play(count > before ? picked : spent, count);
    }

    static void Play(SoundSource source, int count)
    {
        int step = Math.Min(count, Highest);
        source.pitch = MathF.Pow(2, (scale[step % scale.Length] + 12 * (step / scale.Length)) / 12f - 1);
        source.Play();
    }

    /// <summary>For as long as he pushes, and a little longer.</summary>
    void ShowLack()
    {
        int lacking = steps.refusal != null && hero.Count == 0 ? steps.refusal.Lacking(hero) : 0;
        if (lacking == 0) return;
        number.text = lacking.ToString(System.Globalization.CultureInfo.InvariantCulture);
        CancelCalls(nameof(HideLack));
        CallLater(nameof(HideLack), 0.6f);
        if (lack.activeSelf) return;
        picked.PlayOnce(refused);
        lack.SetActive(true);
        steps.refusal.ShowOthers(hero);
        lack.transform.PunchScale(Vector3.one * 0.3f, 0.4f);
    }

    public override void LateUpdate()
    {
        if (!lack.activeSelf || Camera.main == null) return;
        // He turns, and it does not.
        lack.transform.SetPose(transform.position + new Vector3(0, 3.1f, 0), Camera.main.transform.rotation);
    }

    void HideLack() => lack.SetActive(false);
}
