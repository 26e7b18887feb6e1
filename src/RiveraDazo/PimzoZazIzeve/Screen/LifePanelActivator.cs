/*
 * Checks at each enabling whether life is full and invokes just one of two bound events.
 */
namespace ZAZIzeves.Scripts.GameGUI;

public class LifePanelActivator : Component
{
    public BoundEvent IsLifeFull = new(), IsLifeNonFull = new();

    public override void OnEnable() => (GameManager.Instance.IsLifeFull() ? IsLifeFull : IsLifeNonFull).Invoke();
}
