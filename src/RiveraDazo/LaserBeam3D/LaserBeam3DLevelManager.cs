namespace LaserBeam3D;

/// <summary>Holds a child for each level, and shows the one that is played.</summary>
// What belongs to the level starts after this.
[ClassOrder(-10)]
public class LaserBeam3DLevelManager : Component
{
    public override void Start() => transform.GetChild(LaserBeam3DEnter.Instance.currentLevelId - 1).gameObject.SetActive(true);
}
