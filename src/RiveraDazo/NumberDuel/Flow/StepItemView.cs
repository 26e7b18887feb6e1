namespace NumberDuelEnter;

/// <summary>One of the stairs behind the board.</summary>
public class StepItemView
{
    public GameObject ItemGO;

    /// <summary>It has been built.</summary>
    public bool IsShow;
}
