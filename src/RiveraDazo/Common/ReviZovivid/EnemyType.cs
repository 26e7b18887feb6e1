/*
 * Names the enemy types for ObjectPosition; Red is 0 and so the default.
 */
namespace vusk.ReviZovivid;

public enum EnemyType { Red, Gold }
