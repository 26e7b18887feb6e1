/*
 * Gives the kit's FlickerProxy a type in this namespace and adds nothing to it.
 */
namespace WeaponStormEnter;

public class FlickerProxy : RiveraDazo.Kits.Launch.FlickerProxy;
