/*
 * Tells receivers of pickup messages whether a magnet or a number is meant.
 */
namespace RiveraDazo.ZadeDud;

public enum ItemType { Magnet, Add }
