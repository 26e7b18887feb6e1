namespace CutPicture;

/// <summary>Who waits for a piece: they hop when it is fair, and whoever got less than his due makes a face.</summary>
public class Guests : Component
{
    /// <summary>So many have room in their own size; fewer are shown larger.</summary>
    const float Room = 8;
    const float Largest = 1.6f;

    public GameObject won, lost;
    public Sprite fed, cross;

    static SpiltManager manager => SpiltManager.instance;

    public override void Update()
    {
        int shown = transform.Cast<Transform>().Count(guest => guest.gameObject.activeSelf);
        transform.localScale = Vector3.one * Math.Min(Largest, Room / Math.Max(1, shown));
        if (!won.activeSelf && !lost.activeSelf) return;
        for (int i = 0; i < transform.childCount; i++)
        {
            Transform guest = transform.GetChild(i);
            bool isCross = lost.activeSelf && (i >= manager.mesjList.Count || manager.mesjList[i].perCount < 100 / manager.spriteCount);
            guest.GetComponent<Image>().sprite = isCross ? cross : fed;
            float beat = Clock.time * 11 + i * 1.7f;
            if (isCross) guest.localEulerAngles = new Vector3(0, 0, 5 * MathF.Sin(beat * 2));
            else guest.localScale = new Vector3(1 - 0.07f * MathF.Sin(beat), 1 + 0.13f * MathF.Sin(beat), 1);
        }
    }
}
