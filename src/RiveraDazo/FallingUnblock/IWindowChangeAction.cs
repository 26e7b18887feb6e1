namespace FallingUnblock;

public interface IWindowChangeAction
{
    void WindowChangeStart();

    /// <summary>In each frame for a while after a change.</summary>
    void WindowChangeUpdate();
}
