/*
 * Publishes itself as a static instance on waking, so that others need no reference.
 */
namespace RuduvOdururoEnter;

public class RestoreAll : Component
{
    public static RestoreAll instance;

    public override void Awake() => instance = this;

    public void RestoreAllObj() { }
}
