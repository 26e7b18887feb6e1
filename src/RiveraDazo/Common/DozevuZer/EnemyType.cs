/*
 * Tells enemies apart by colour; EnemyRangePart starts with Red, the zero value.
 */
namespace vusk.DozevuZer;

public enum EnemyType { Red, Gold, Pink, Purple, White }
