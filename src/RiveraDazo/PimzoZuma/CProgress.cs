/*
 * Turns a score into the width of a bar and lights stars at set shares of it. Setting Current
 * redraws everything; a new maxProgress shows only at the next setting.
 */
namespace vuskPimzoZadiEnter;

/// <summary>A bar that fills, with stars that light up on its way.</summary>
public class CProgress : Component
{
    /// <summary>Shares of the bar, one for each star.</summary>
    public float[] targetsPercent = [];
    public float maxProgress = 1000;
    public GameObject[] stars = [];
    public bool[] reachTargets = [];
    public Rectangle rectransform;
    public float maxWidth, current;

    public float Current
    {
        get => current;
        set
        {
            current = value;
            Refresh();
        }
    }

    public override void Start()
    {
        rectransform = (Rectangle)transform;
        // The width laid out in the scene counts as full, so it is measured before Current = 0
        // shrinks the bar.
        maxWidth = rectransform.rect.width;
        reachTargets = new bool[targetsPercent.Length];
        Current = 0;
    }

    public int GetReachedTarget() => reachTargets.Count(isReached => isReached);

    void Refresh()
    {
        if (maxProgress == 0) return;
        float share = Math.Clamp(current / maxProgress, 0, 1);
        rectransform.sizeDelta = new Vector2(share * maxWidth, rectransform.sizeDelta.y);
        for (int i = 0; i < reachTargets.Length; i++)
        {
            // A star once reached stays lit even if the score falls. Reaching the share exactly is
            // enough: 250 of 1000 lights a star at 0.25.
            if (reachTargets[i] || targetsPercent[i] > share) continue;
            if (i < stars.Length && stars[i] != null) stars[i].SetActive(true);
            reachTargets[i] = true;
        }
    }
}
