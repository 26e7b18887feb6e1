/*
 * A singleton whose SelectTank accepts a level and has no effect.
 */
namespace RuduvOdururoEnter;

public class ShowGun : MonoSingleton<ShowGun>
{
    public void SelectTank(int level) { }
}
