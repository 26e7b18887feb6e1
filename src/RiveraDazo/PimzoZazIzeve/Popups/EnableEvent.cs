/*
 * Passes its object's switching on and off to events that others bind.
 */
namespace ZAZIzeves.Scripts.Popups;

public class EnableEvent : Component
{
    public BoundEvent OnEnabled = new(), OnDisabled = new();

    public override void OnEnable() => OnEnabled.Invoke();
    public override void OnDisable() => OnDisabled.Invoke();
}
