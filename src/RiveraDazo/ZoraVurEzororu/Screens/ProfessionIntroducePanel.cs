/*
 * Slides a panel in from the left over a darkening background to present a profession. Show starts
 * the slide and asks Introduced which profession fits the level and wave; ProfessionIntroduce then
 * fills one card, or two for a branch. The close button is locked while the panel slides.
 */
namespace ZoraVurEzororu;

/// <summary>Introduces a profession, and later what it can become.</summary>
public class ProfessionIntroducePanel : ProfessionIntroducePanelProperty
{
    const float Darkness = 0.8f, FadeSeconds = 0.2f, SlideSeconds = 0.4f, AsideX = 2000;

    /// <summary>Above every card.</summary>
    public List<Label> ProfessionIntroduceTitleTexts = new();

    public override void Show()
    {
        base.Show();
        foreach (Label title in ProfessionIntroduceTitleTexts) title.text = CSVManager.Instance.GetLang(ZoraVurEzororuEnter.ArmsIntroduction);
        ProfessionIntroduceBG_Ima.color = Color.clear;
        ProfessionIntroduceBG_Ima.TweenAlpha(Darkness, FadeSeconds);
        CloseBtn_Btn.interactable = false;
        Show_Rec.anchoredPosition = new Vector2(-AsideX, 0);
        SlideTo(0, () => CloseBtn_Btn.interactable = true);
        if (Introduced() is { } profession) ProfessionIntroduce(profession);
    }

    void SlideTo(float x, Action then) => Show_Rec.TweenAnchoredPositionAxis(0, x, SlideSeconds).Ease(Ease.Linear).OnEnd(then);

    /// <summary>First the profession of the level, then its two branches, wave by wave.</summary>
    static Profession? Introduced()
    {
        GameManager game = GameManager.Instance;
        int level = ZoraVurEzororuEnter.Instance.levelId, wave = EnemyManager.Instance.currentWave;
        // A level that matches none of the five leaves this null, and null plus a number stays
        // null, so Show leaves the cards alone.
        Profession? first = level == game.professionIntroduce1Level ? Profession.Infantry
            : level == game.professionIntroduce2Level ? Profession.Archer
            : level == game.professionIntroduce3Level ? Profession.ShieldSoldier
            : level == game.professionIntroduce4Level ? Profession.Cavalry
            : level == game.professionIntroduce5Level ? Profession.Mage : null;
        // Relies on the two branches following their profession in the enum: at the Archer level
        // wave 1 gives Archer, wave 2 Archer + 1 and wave 3 Archer + 2.
        return wave is >= 1 and <= 3 ? first + (wave - 1) : null;
    }

    public void ProfessionIntroduce(Profession profession)
    {
        // A branch has a '2' in its name; the part before it must itself name a profession, or
        // Enum.Parse throws.
        string[] name = profession.ToString().Split('2');
        bool isBranch = name.Length > 1;
        ShowTwoProfession_Rec.gameObject.SetActive(isBranch);
        ShowOneProfession_Rec.gameObject.SetActive(!isBranch);
        // Comes after the switching above, since this search passes over inactive objects.
        ProfessionIntroduceItem[] cards = (isBranch ? ShowTwoProfession_Rec : ShowOneProfession_Rec).GetComponentsInChildren<ProfessionIntroduceItem>();
        cards[0].ProfessionIntroduce(Enum.Parse<Profession>(name[0]));
        if (isBranch) cards[1].ProfessionIntroduce(profession);
    }

    public override void OnCloseBtnBtnClick()
    {
        HidePanel();
        CloseBtn_Btn.interactable = false;
    }

    public override void Hide()
    {
        ProfessionIntroduceBG_Ima.TweenAlpha(0, FadeSeconds);
        CloseBtn_Btn.interactable = false;
        // The base class hides the panel once it has left to the right; sooner, the slide would
        // not be seen.
        SlideTo(AsideX, base.Hide);
    }

    public override void Adapt(int dpiType)
    {
        base.Adapt(dpiType);
        if (IsTablet(dpiType)) Show_Rec.localScale = Vector3.one * 0.6f;
    }
}
