/*
 * Tells monsters apart by behaviour; one never set is idle, 0.
 */
namespace RunAndShootEnter;

public enum MonsterType { idle, move, shoot }
