namespace vuskPimzoZadiEnter;

/// <summary>How many balls the burrow may still get, shown as hearts.</summary>
public class Lives : Component
{
    /// <summary>The last one goes first.</summary>
    public Image[] hearts = [];

    public void Show(int lost)
    {
        if (lost < 1 || lost > hearts.Length) return;
        Image heart = hearts[^lost];
        heart.TweenColor(new Color(0.25f, 0.2f, 0.4f, 0.7f), 0.3f);
        heart.transform.PunchScale(Vector3.one * 0.8f, 0.5f);
    }
}
