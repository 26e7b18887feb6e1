namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Opens a level in a scene of its own.</summary>
public class ZivaraRurizuEditorController : Component
{
    public int CurLevel = 1;

    public override void Start() => ZivaraRurizuGame.instance.LoginInToGame(CurLevel);
}
