/*
 * Tells LevelMgr.Place which template to copy at a marker's positions.
 */
namespace WeaponStormEnter;

public enum RoleType { Enemy, Weapon, Boss }
