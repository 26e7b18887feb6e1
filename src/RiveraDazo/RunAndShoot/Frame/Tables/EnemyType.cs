/*
 * Tells monsters from obstacles; EnemyInfo.Parse casts the table's number to it, 0 for monster.
 */
namespace RunAndShootEnter;

public enum EnemyType { monster, obstacle }
