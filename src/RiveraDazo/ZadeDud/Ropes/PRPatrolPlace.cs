namespace RiveraDazo.ZadeDud;

/// <summary>One end of a patrol; a child of the mark of its fish.</summary>
public class PRPatrolPlace : MoveByGrid
{
    public BubblePlaceHolder PatrolFish;
    public PatrolPlaceType PatrolPlaceType = PatrolPlaceType.None;

    /// <summary>For the tools.</summary>
    public void OnValidate() { if (PatrolFish == null) PatrolFish = GetComponentInParent<BubblePlaceHolder>(true); }
}
