/*
 * Sets a profession beside the one it becomes, each as a still soldier with its name, while arrows
 * flash in turn. Display fills both sides and starts the arrows, and ArrowTweenScale passes from
 * one arrow to the next by calling itself. CloseDisplay takes the soldiers away again and is due
 * before the next Display, which only adds.
 */
namespace ZoraVurEzororu;

/// <summary>Shows what a profession becomes: two soldiers, and arrows that light up between them.</summary>
public class ProfessionalDisplayOfSoldiers : Component
{
    /// <summary>Units of the screen for a metre, and what lifts the pictures above it.</summary>
    const float Scale = 500;
    const int Above = 10;

    // Kept: they are not in the table of texts.
    static readonly string[] names = ["步兵", "武士", "剑圣", "弓兵", "炮兵", "攻城弩", "盾兵", "治疗盾", "反击盾", "法师", "链球师", "召唤师", "骑兵", "大雪龙骑", "圣骑士"];

    public Transform oldProfessionParent;
    public Label oldProfessionNameText;
    public Transform newProfessionParent;
    public Label newProfessionNameText;
    public Transform arrows;

    public void Display(Profession oldProfession, Profession newProfession)
    {
        Show(oldProfession, oldProfessionParent, oldProfessionNameText);
        Show(newProfession, newProfessionParent, newProfessionNameText);
        ArrowTweenScale(0);
    }

    static void Show(Profession profession, Transform parent, Label text)
    {
        // Set before the template is looked up, so a profession without a prefab still shows its
        // name; a number outside the list gives an empty text.
        text.text = names.ElementAtOrDefault((int)profession) ?? "";
        GameObject template = ZoraVurEzororuEnter.allPrefabs.GetPrefab("Character_" + profession);
        if (template == null) return;
        GameObject shown = Copy(template, parent);
        // Takes the layer of the parent for every part, inactive ones too, so that the same camera
        // draws them.
        foreach (Transform part in shown.GetComponentsInChildren<Transform>(true)) part.gameObject.layer = parent.gameObject.layer;
        var unit = shown.GetComponent<CharacterBase>();
        unit.SetTeam(Team.Blue);
        // Switched off after the team is set, so that the unit's own updates do not run on the
        // screen.
        unit.enabled = false;
        // Added rather than set, which keeps the order of the groups among themselves: 0 and 2
        // become 10 and 12.
        foreach (SortingGroup figure in shown.GetComponentsInChildren<SortingGroup>(true)) figure.sortingOrder += Above;
        shown.transform.localPosition = Vector3.zero;
        shown.transform.localRotation = Rotation.identity;
        shown.transform.localScale = Vector3.one * Scale;
    }

    public void ArrowTweenScale(int index)
    {
        var arrow = arrows.GetChild(index).GetComponent<Image>();
        arrow.color = Color.green;
        arrow.transform.TweenScale(1.2f, 0.1f).Ease(Ease.Linear).Loop(2, true).OnEnd(() =>
        {
            arrow.color = Color.white;
            // Starts over after the last arrow; at least one arrow is needed, since GetChild is
            // called with 0 first.
            ArrowTweenScale((index + 1) % arrows.childCount);
        });
    }

    public void CloseDisplay()
    {
        // Removes the first child of each side, so the parents should hold nothing but the figure;
        // an empty side is passed over.
        foreach (Transform parent in new[] { oldProfessionParent, newProfessionParent })
            if (parent.childCount > 0) Destroy(parent.GetChild(0).gameObject);
    }
}
