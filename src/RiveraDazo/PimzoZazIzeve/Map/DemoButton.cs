/*
 * Fills in a button's label and adds an action to its click.
 */
namespace ZAZIzeves.MapScripts;

public class DemoButton : Component
{
    public void Set(string text, Action pressed)
    {
        GetComponentInChildren<Label>().text = text;
        GetComponent<Button>().onClick.AddListener(pressed);
    }
}
