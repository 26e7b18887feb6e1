/*
 * Names the kinds of effect that a WeaponEffect can have.
 */
namespace vuskPimzoDTZEnter;

public enum WEAPON_EFFECT { NORMAL, POISON, FREEZE, LIGHTING }
