/*
 * Shows one page at a time, from the first again at each enabling; i is the page shown, and at
 * least one page is needed.
 */
namespace ZAZIzeves.Scripts.Popups;

/// <summary>Help with pages.</summary>
public class TutorialPopup : Popup
{
    public GameObject[] tutorials = [];
    public int i;
    public GameObject next, back;

    public override void OnEnable()
    {
        i = 0;
        foreach (GameObject page in tutorials) page.SetActive(false);
        SetPage();
    }

    void SetPage()
    {
        tutorials[i].SetActive(true);
        next.SetActive(i < tutorials.Length - 1);
        back.SetActive(i > 0);
    }

    public void Next() => Turn(1);
    public void Back() => Turn(-1);

    void Turn(int pages)
    {
        tutorials[i].SetActive(false);
        // Stays within the pages: with three, Next on page 2 leaves i at 2.
        i = Math.Clamp(i + pages, 0, tutorials.Length - 1);
        SetPage();
    }
}
