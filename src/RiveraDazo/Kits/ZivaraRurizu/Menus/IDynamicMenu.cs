/*
 * Contract of a sliding panel, as MenuComponent fulfils it; inTime is the slide's duration.
 */
namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Slides in and out.</summary>
public interface IDynamicMenu
{
    void SetAsClosed();
    void Open(float inTime);
    void Close(float inTime);
    void Sub(float inTime);
}
