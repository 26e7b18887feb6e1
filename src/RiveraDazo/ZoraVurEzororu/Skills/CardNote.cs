namespace ZoraVurEzororu;

/// <summary>Says of a card that was touched what it does, and how it is used.</summary>
public class CardNote : GandryMonoSingleton<CardNote>
{
    const float Seconds = 3;

    public GameObject sheet;
    public Label title, about, usage;

    public void Explain(SkillUI card)
    {
        Skill row = SkillManager.Instance.Rows(card.skillName, UsableTime.Once).First();
        (title.text, about.text, usage.text) = (row.powerShowName, row.explained, CSVManager.Instance.GetLang(ZoraVurEzororuEnter.DoubleClickToUseItem));
        sheet.SetActive(true);
        TutorialPanel.Hush(true);
        this.Delay(Seconds, Hide, dontTriggerAfterGameOver: false);
    }

    public void Hide()
    {
        sheet.SetActive(false);
        TutorialPanel.Hush(false);
    }
}
