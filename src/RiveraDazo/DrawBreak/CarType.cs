/*
 * Tells the player's cart and parts from the rival's.
 */
namespace DrawBreak;

public enum CarType { Player, Enemy }
