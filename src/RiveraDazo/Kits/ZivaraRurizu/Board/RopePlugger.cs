namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>The end of a rope that one can take.</summary>
public class RopePlugger : Component, IClickable
{
    [Stored] Rope _rodHost;

    public Rope rodHost => _rodHost;

    public void OnClicked() => ZivaraRurizuGame.instance.OnRodPluggerClicked(this);
}
