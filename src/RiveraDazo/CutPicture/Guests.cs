namespace CutPicture;

/// <summary>Who waits for a piece: they hop when it is fair, and whoever got less than his due makes a face.</summary>
public class Guests : Component
{
    /// <summary>So many have room when they are shown large.</summary>
    const int Few = 4;
    const float Large = 1.6f;

    public GameObject won, lost;
    public Sprite cross;

    static SpiltManager manager => SpiltManager.instance;

    public override void Start() => transform.localScale = Vector3.one * (manager.spriteCount <= Few ? Large : 1);

    public override void Update()
    {
        if (!won.activeSelf && !lost.activeSelf) return;
        for (int i = 0; i < transform.childCount; i++)
        {
            Transform guest = transform.GetChild(i);
            bool isCross = lost.activeSelf && (i >= manager.mesjList.Count || manager.mesjList[i].perCount < 100 / manager.spriteCount);
            if (isCross) guest.GetComponent<Image>().sprite = cross;
            float beat = Clock.time * 11 + i * 1.7f;
            if (isCross) guest.localEulerAngles = new Vector3(0, 0, 5 * MathF.Sin(beat * 2));
            else guest.localScale = new Vector3(1 - 0.07f * MathF.Sin(beat), 1 + 0.13f * MathF.Sin(beat), 1);
        }
    }
}
