namespace Engine;

/// <summary>A component that hears every event of the clips on its object, whatever method it calls.</summary>
public interface IClipListener
{
    void OnClipEvent(ClipEvent e);
}
