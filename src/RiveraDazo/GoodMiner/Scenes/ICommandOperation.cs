/*
 * Takes commands to send or post; BaseScene passes them to its notify controller.
 */
namespace Quenmoor;

public interface ICommandOperation
{
    void SendCmd(ICommand command);
    void PostCmd(ICommand command);
    void DispatchCmd();
}
