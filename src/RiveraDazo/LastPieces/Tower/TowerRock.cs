namespace LastPiecesEnter;

/// <summary>On a level's template: the rock that its tower stands on.</summary>
public class TowerRock : Component
{
    /// <summary>A child of the environment's "Rocks".</summary>
    public string rock;
}
