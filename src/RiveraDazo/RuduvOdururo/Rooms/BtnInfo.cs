/*
 * Holds a list of UIItem for other code, empty at first.
 */
namespace RuduvOdururoEnter;

public class BtnInfo : Component
{
    public List<UIItem> Infos = new();
}
