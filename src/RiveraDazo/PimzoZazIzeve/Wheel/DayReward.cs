namespace ZAZIzeves.Scripts.GameGUI;

/// <summary>One day of the row, with its coins.</summary>
public class DayReward : Component
{
    public Image check, image;
    public Sprite CurrentDay, AheadDay, PassedDay;

    /// <summary>Holds the number of coins.</summary>
    public Label count;
    public Label textday;
    public Color colorCurrent = Color.white, colorPassed = Color.white, colorAhead = Color.white;
    public int day;

    public int coins => int.Parse(count.text);

    /// <param name="when">Below 0 for a day that has passed, 0 for today.</param>
    public void Show(int when)
    {
        (image.sprite, count.color) = when < 0 ? (PassedDay, colorPassed) : when == 0 ? (CurrentDay, colorCurrent) : (AheadDay, colorAhead);
        check.gameObject.SetActive(when < 0);
    }
}
