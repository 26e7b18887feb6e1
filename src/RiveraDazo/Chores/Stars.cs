namespace Chores;

/// <summary>How neatly one works: three stars, and one goes whenever something gets dirty by one's own fault. The last one stays.</summary>
public class Stars : Component
{
    static readonly Color gone = new(0.16f, 0.19f, 0.26f, 0.22f);

    /// <summary>Beside the bar, and at the feast.</summary>
    public Image[] shown = [], feast = [];
    public SoundClip lost;

    /// <summary>The one that is lost, breaking where it happened: the row is far from where the player looks.</summary>
    public ClipPlayer broken;
    public int count { get; private set; }

    public override void Awake() => Refill();

    public void Refill()
    {
        count = shown.Length;
        for (int i = 0; i < count; i++) shown[i].color = feast[i].color = Color.white;
    }

    /// <param name="place">Where it happened, on the canvas.</param>
    public void Lose(Vector3 place)
    {
        if (count == 1) return;
        count--;
        shown[count].color = feast[count].color = gone;
        shown[count].transform.PunchScale(Vector3.one * 0.8f, 0.6f, 3);
        broken.transform.position = place;
        broken.Play();
        GetComponent<SoundSource>().PlayOnce(lost, ChoresEnter.effectVolume);
    }
}
