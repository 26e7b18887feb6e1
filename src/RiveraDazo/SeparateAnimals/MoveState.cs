/*
 * Two plain states, of which Idle is the default value.
 */
namespace SeparateAnimals;

public enum MoveState { Idle, Walk }
