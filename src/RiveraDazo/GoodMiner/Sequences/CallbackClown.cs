namespace Quenmoor;

/// <summary>Calls something, and is done.</summary>
public class CallbackClown(Action _callback) : Clown
{
    public override void Excute() => _callback();
}
