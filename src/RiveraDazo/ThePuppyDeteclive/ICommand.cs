/*
 * Contract for an action that runs without arguments or a result.
 */
namespace ThePuppyDeteclive;

public interface ICommand
{
    void Execute();
}
