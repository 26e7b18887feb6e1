namespace Quenmoor;

/// <summary>Sees every command of the scene before it is carried out.</summary>
public interface INotify
{
    void OnNotify(ICommand command);
}
