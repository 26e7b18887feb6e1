/*
 * Sets up the label of a pickup from its kind and value when it starts, and removes the pickup on
 * Dead.
 */
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>A pickup: a little fish, or a number that adds or multiplies.</summary>
public class CEatFishGrade : VorqMono
{
    public EGradeType gradeType;
    public int gradeValue;

    public override void Start()
    {
        BubbleAddItem shown = GetComponentInChildren<BubbleAddItem>(true);
        if (shown == null) return;
        // Sums are shown times MG, factors as they are: with MG 10, an added 5 reads 50, a factor
        // 2 stays 2.
        if (gradeType == EGradeType.GradeJia) (shown.type, shown.Count) = (AddItemType.Add, gradeValue * ((EatFishGameMgr)Managers.referee).LevelConfig.MG);
        else if (gradeType == EGradeType.GradeChen) (shown.type, shown.Count) = (AddItemType.Multiply, gradeValue);
        shown.Refresh();
    }

    public void Dead() { if (this != null) VorqGame.DestroyVorq(gameObject); }
}
