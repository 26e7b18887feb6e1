namespace vuskPimzoDTZEnter;

/// <summary>Numbers and short words over the field.</summary>
public class FloatingTextManager : LevelPart<FloatingTextManager>
{
    /// <summary>Of the pool.</summary>
    public FloatingText FloatingText;

    /// <param name="fontSize">-1: as usual.</param>
    public void ShowText(string text, Vector2 localOffset, Color textColor, Vector2 worldPos, int fontSize = -1)
    {
        if (FloatingText == null)
        {
            Log.Error("Need place FloatingText to GameManage object");
            return;
        }
        GameObject shown = SpawnSystemHelper.GetNextObject(FloatingText.gameObject, false);
        if (shown == null || MenuManager.Instance == null) return;
        shown.transform.SetParent(MenuManager.Instance.transform, false);
        shown.GetComponent<FloatingText>().SetText(text, textColor, worldPos + localOffset, fontSize);
        shown.SetActive(true);
    }

    /// <summary>What was said at the same place before gives way.</summary>
    public void Say(string what, Vector2 place, int fontSize = -1)
    {
        foreach (FloatingText said in FindObjects<FloatingText>())
            if (said.currentPos == place) said.gameObject.SetActive(false);
        ShowText(what, Vector2.zero, Color.yellow, place, fontSize);
    }
}
