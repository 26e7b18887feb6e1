/*
 * Lets a menu be opened, closed and asked for its state without knowing its type.
 */
namespace RiveraDazo.Kits.ZivaraRurizu;

public interface IMenu
{
    bool isOpened { get; }
    void Open();
    void Close();
}
