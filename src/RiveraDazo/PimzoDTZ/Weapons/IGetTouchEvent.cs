namespace vuskPimzoDTZEnter;

/// <summary>Something in the field that a touch reaches.</summary>
public interface IGetTouchEvent
{
    void TouchEvent();
}
