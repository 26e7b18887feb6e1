/*
 * Passes a request to erase one wrong dog straight on to the DogPermutationManager instance.
 */
namespace ThePuppyDeteclive;

public struct EraseCommand : ICommand
{
    public void Execute() => DogPermutationManager.Instance.EraseAWrongTarget();
}
