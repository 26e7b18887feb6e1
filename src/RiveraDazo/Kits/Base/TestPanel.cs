using System.Globalization;

namespace RiveraDazo.Kits;

/// <summary>Lets a tester drive a game by hand: a button for each command of the client.</summary>
public class TestPanel : Component
{
    public ScrollRectItem itemList;

    /// <param name="btnNames">Captions with what they do, in their order.</param>
    public void Init(int levelId, Dictionary<string, Action> btnNames)
    {
        var buttons = (Transform)itemList.Get("Btns");
        var template = (GameObject)itemList.Get("Item");
        ((Label)itemList.Get("levelName")).text = levelId.ToString(CultureInfo.InvariantCulture);
        foreach ((int i, (string caption, Action run)) in btnNames.Index())
        {
            // The template may itself be the first button.
            GameObject button = i < buttons.childCount ? buttons.GetChild(i).gameObject : Copy(template, template.transform.parent);
            button.transform.GetChild(0).GetComponent<Label>().text = caption;
            BoundEvent click = button.GetComponent<Button>().onClick;
            click.RemoveAllListeners();
            click.AddListener(run);
        }
    }
}
