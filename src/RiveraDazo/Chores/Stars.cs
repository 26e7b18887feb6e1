namespace Chores;

/// <summary>How neatly one works: three stars, and one goes whenever something clean gets dirty by one's own fault. The last one stays.</summary>
public class Stars : Component
{
    static readonly Color gone = new(0.16f, 0.19f, 0.26f, 0.22f);

    /// <summary>Beside the bar, and at the feast.</summary>
    public Image[] shown = [], feast = [];
    public SoundClip lost;
    public int count { get; private set; }

    public override void Awake() => Refill();

    public void Refill()
    {
        count = shown.Length;
        for (int i = 0; i < count; i++) shown[i].color = feast[i].color = Color.white;
    }

    public void Lose()
    {
        if (count == 1) return;
        count--;
        shown[count].color = feast[count].color = gone;
        shown[count].transform.PunchScale(Vector3.one * 0.8f, 0.6f, 3);
        GetComponent<SoundSource>().PlayOnce(lost, ChoresEnter.effectVolume);
    }
}
