namespace RunAndShootEnter;

/// <summary>The banner of a floor.</summary>
public class AddRankHint : Component
{
    public Label hintText;

    public void ShowText(string rankStr) => hintText.text = rankStr;
}
