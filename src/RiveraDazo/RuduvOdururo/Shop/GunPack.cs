/*
 * Publishes itself in _instance on Awake; a later one replaces it.
 */
namespace RuduvOdururoEnter;

public class GunPack : Component
{
    public static GunPack _instance;

    public override void Awake() => _instance = this;
}
