/*
 * Sorts hand mounts: the melee one holds swords, the other everything else.
 */
namespace RiveraDazo.Kits.Teleport;

public enum PosTag { longrangeweapon, meleeweapon }
