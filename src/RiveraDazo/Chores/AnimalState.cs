/*
 * Names what an animal does; AnimalMoveComponent sets Moving on waking.
 */
namespace Chores;

public enum AnimalState { Idle, Moving, Rotation }
