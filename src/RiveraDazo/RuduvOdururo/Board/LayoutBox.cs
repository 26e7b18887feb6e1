/*
 * Keeps the board's places in the order in which AirportManager saves them.
 */
namespace RuduvOdururoEnter;

public class LayoutBox : Component
{
    public List<Box> boxes = new();

    public void RefreshLayout() { }
    public Box GetEmptyBox() => null;
    public List<Box> GetNotEmptyBox() => null;
}
