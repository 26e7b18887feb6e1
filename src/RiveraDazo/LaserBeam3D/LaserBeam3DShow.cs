namespace LaserBeam3D;

/// <summary>Shows the first cut, until the player has made one. While he tries it is out of the way.</summary>
public class LaserBeam3DShow : Component
{
    static LaserBeam3DGameManager manager => LaserBeam3DGameManager.Ins;

    public override void Start()
    {
        manager.AddEventListener("HideHelpObj", () => Show(false));
        manager.AddEventListener("ShowHelpObj", () => Show(true));
    }

    void Show(bool isShown)
    {
        gameObject.SetActive(isShown);
        manager.TipText.gameObject.SetActive(isShown);
    }
}
