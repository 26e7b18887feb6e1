/*
 * Pairs a placed dog with its part in the round.
 */
namespace ThePuppyDeteclive;

public struct DogGO
{
    public GameObject GO;
    public DogState DogState;
}
