/*
 * Dog.SwitchState passes these names to its animator, so the triggers there must match.
 */
namespace MischievousDog;

public enum DogState { Idle, Hurt, Fall, Laugh }
