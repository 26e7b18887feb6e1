namespace Quenmoor;

public interface ICommand
{
    /// <summary>Runs after all who listen have seen the command. (The name is fixed.)</summary>
    void Excute();
}
