namespace RuduvOdururoEnter;

/// <summary>A marker for an obstacle.</summary>
public class ObsChoose : Component
{
    public ObsType obsType;

    /// <summary>A marker for an enemy who stands on it.</summary>
    public Transform peoplePos;
}
