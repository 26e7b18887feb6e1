/*
 * A singleton whose SelectTank accepts a level and changes nothing.
 */
namespace RuduvOdururoEnter;

public class GunShow : MonoSingleton<GunShow>
{
    public void SelectTank(int level) { }
}
