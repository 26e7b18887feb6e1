/*
 * Puts two soldiers on a screen with their names and keeps the arrows between them flashing.
 * Display makes both figures through ScreenFigure and starts the arrows, which then call
 * themselves on; CloseDisplay removes the figures. Display clears nothing itself, so CloseDisplay
 * belongs between two calls.
 */
namespace ZoraVurEzororu;

/// <summary>An old and a new profession side by side, with arrows that lead from one to the other.</summary>
public class ProfessionalDisplayOfSoldiers : Component
{
    /// <summary>
    /// Indexed by the number of the Profession, so the order must follow the enum; the fifteen
    /// names cover 0 to 14, and NameOf gives an empty text beyond.
    /// </summary>
    static readonly string[] names = ["步兵", "武士", "剑圣", "弓兵", "炮兵", "攻城弩", "盾兵", "治疗盾", "反击盾", "法师", "链球师", "召唤师", "骑兵", "大雪龙骑", "圣骑士"];

    public Transform oldProfessionParent;
    public Label oldProfessionNameText;
    public Transform newProfessionParent;
    public Label newProfessionNameText;

    /// <summary>Its children are the arrows, in order.</summary>
    public Transform arrows;

    public void Display(Profession oldProfession, Profession newProfession)
    {
        Show(oldProfession, oldProfessionParent, oldProfessionNameText);
        Show(newProfession, newProfessionParent, newProfessionNameText);
        ArrowTweenScale(0);
    }

    static void Show(Profession profession, Transform parent, Label name)
    {
        GameObject figure = ScreenFigure.Make("Character_" + profession, parent, 10);
        // Make has already switched the CharacterBase off, so the figure only stands there, in
        // blue.
        figure.GetComponent<CharacterBase>().SetTeam(Team.Blue);
        figure.transform.localPosition = figure.transform.localEulerAngles = Vector3.zero;
        figure.transform.localScale = Vector3.one * 500;
        name.text = NameOf(profession);
    }

    /// <summary>Bosses have none.</summary>
    public static string NameOf(Profession profession) => names.ElementAtOrDefault((int)profession) ?? "";

    /// <summary>One arrow after the other, without end.</summary>
    public void ArrowTweenScale(int index)
    {
        var arrow = arrows.GetChild(index).GetComponent<Image>();
        arrow.color = Color.green;
        arrow.transform.TweenScale(1.2f, 0.1f).Ease(Ease.Linear).Loop(2, true).OnEnd(() =>
        {
            arrow.color = Color.white;
            // The remainder leads from the last arrow back to the first: with three arrows 0, 1,
            // 2, 0.
            ArrowTweenScale((index + 1) % arrows.childCount);
        });
    }

    public void CloseDisplay()
    {
        foreach (Transform parent in new[] { oldProfessionParent, newProfessionParent })
            if (parent.childCount > 0) Destroy(parent.GetChild(0).gameObject);
    }
}
