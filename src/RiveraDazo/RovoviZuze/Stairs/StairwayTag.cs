namespace RiveraDazo.RovoviZuze.Game.Script.Tag;

/// <summary>A stairway from one area to the next.</summary>
public class StairwayTag : Component
{
    public Transform Root;
    public GameObject Ground;

    /// <summary>Where a hero heads for at the top, inside the next entrance or the finish; and the foot.</summary>
    public Transform DestinationPoint, StartPoint;

    /// <summary>From the bottom.</summary>
    public List<HalfPaceTag> HalfPaceTags = [];

    public void Add(HalfPaceTag halfPaceTag) => HalfPaceTags.Add(halfPaceTag);
    public void Sort() => HalfPaceTags.Sort((a, b) => a.Index.CompareTo(b.Index));

    public void Reset()
    {
        foreach (HalfPaceTag step in HalfPaceTags) step.Reset();
    }

    /// <summary>For templates.</summary>
    public void HideGround() => Ground.GetComponent<Renderer>().enabled = false;

    public int GetCountByColorType(BarColorType colorType) => HalfPaceTags.Count(step => step.GetColorType() == colorType);

    /// <summary>So many bars more a hero needs to make the whole stairway his.</summary>
    internal int Lacking(PlayerHeroComponent hero) => Math.Max(0, HalfPaceTags.Count - GetCountByColorType(hero.ColorType) - hero.Count);

    /// <summary>Steps that others have paid for cost a bar, too: they jump.</summary>
    internal void ShowOthers(PlayerHeroComponent hero)
    {
        foreach (HalfPaceTag step in HalfPaceTags)
            if (step.GetColorType() != BarColorType.None && step.GetColorType() != hero.ColorType && !Tweens.IsPlaying(step.transform)) step.transform.PunchScale(new Vector3(0.15f, 2, 0.15f), 0.6f, 4);
    }

    public int GetColorTypeCount() => HalfPaceTags.Select(step => step.GetColorType()).Where(type => type is not (BarColorType.None or BarColorType.Common)).Distinct().Count();

    /// <summary>The last step of a colour that covers the stairway from the bottom on, or null.</summary>
    public HalfPaceTag GetCoiledCountByColorType(BarColorType colorType) => HalfPaceTags.TakeWhile(step => step.GetColorType() == colorType).LastOrDefault();

    /// <summary>The step that so many bars reach. Kept: without a step to go on from it begins with the second one.</summary>
    /// <param name="remainderCount">What is left of the bars there.</param>
    public HalfPaceTag GetTargetByHalfPaceTag(HalfPaceTag halfPaceTag, int count, out int remainderCount)
    {
        HalfPaceTag target = null;
        int start = 0;
        if (halfPaceTag != null)
        {
            start = HalfPaceTags.IndexOf(halfPaceTag);
            if (start < 0) start = HalfPaceTags.Count;
        }
        for (int j = start + 1; j < HalfPaceTags.Count; j++)
        {
            target = HalfPaceTags[j];
            if (--count < 1) break;
        }
        remainderCount = count;
        return target;
    }
}
