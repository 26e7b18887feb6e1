/*
 * Makes the component that woke last reachable through _instance.
 */
namespace RuduvOdururoEnter;

public class DressPack : Component
{
    public static DressPack _instance;

    public override void Awake() => _instance = this;
}
