/*
 * Takes one heart, without checking for zero or sending an event itself.
 */
namespace ThePuppyDeteclive;

public struct TouchWrongDogCommand : ICommand
{
    public void Execute()
    {
        Log.Info("Touch Wrong Dog");
        GamePlayParams.Heart.Value--;
    }
}
