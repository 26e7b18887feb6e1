/*
 * A GunStand with a singleton separate from that of ShowGun.
 */
namespace RuduvOdururoEnter;

public class GunShow : GunStand<GunShow>;
