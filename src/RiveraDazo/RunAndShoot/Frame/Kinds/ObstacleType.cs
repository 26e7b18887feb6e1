/*
 * Tells obstacles apart by shape or place; one never set is tall.
 */
namespace RunAndShootEnter;

public enum ObstacleType { tall, up, down }
