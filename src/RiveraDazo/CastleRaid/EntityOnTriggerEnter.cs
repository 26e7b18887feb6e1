/*
 * Shape of a callback that receives one collider and returns nothing.
 */
namespace CastleRaid;

public delegate void EntityOnTriggerEnter(Collider2D other);
