/*
 * The GunStand that GunPack updates when a gun is chosen.
 */
namespace RuduvOdururoEnter;

public class ShowGun : GunStand<ShowGun>;
