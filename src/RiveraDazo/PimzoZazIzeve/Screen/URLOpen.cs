/*
 * Lets a bound event open the address it passes along.
 */
namespace ZAZIzeves.Scripts.GameGUI;

public class URLOpen : Component
{
    public void Click(string url) => Application.OpenAddress(url);
}
