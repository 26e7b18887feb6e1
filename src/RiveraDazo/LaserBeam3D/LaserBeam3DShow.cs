namespace LaserBeam3D;

/// <summary>Shows the first cut, until the player makes one.</summary>
public class LaserBeam3DShow : Component
{
    public override void Start() => LaserBeam3DGameManager.Ins.AddEventListener("HideHelpObj", () =>
    {
        gameObject.SetActive(false);
        LaserBeam3DGameManager.Ins.TipText.gameObject.SetActive(false);
    });
}
