/*
 * Steers the lessons on merging and dragging from within a drag. DragManager.Move and Merge call
 * the Teach methods, and each does nothing unless its step and level are present. In level 1 a
 * merge leads straight to the start button; in level 2 it leads to the drag step, and the next
 * drop on a free area leads to the start.
 */
using Step = ZoraVurEzororu.TutorialManager.TutorialState;

namespace ZoraVurEzororu;

/// <summary>What the first two levels show while one drags.</summary>
public partial class DragManager
{
    /// <summary>The lesson leads to it: the foremost place of a row that the enemy takes.</summary>
    const int ForemostArea = 15;

    static bool IsAt(Step step, int level) => tutorial.isTutorial && tutorial.tutorialState == step && ZoraVurEzororuEnter.Instance.levelId == level;

    /// <summary>A barracks has come to a free area.</summary>
    void TeachAfterDrop()
    {
        if (!IsAt(Step.Drag, 2)) return;
        GameObject arrow = GandryToolKit.Instance.GetCurrentLevel<LevelEnter>().map.arrow;
        TutorialPanel guide = TutorialPanel.Say(ZoraVurEzororuEnter.SoldiersOnlyAttackOunLine);
        guide.Write(new Vector2(147, 9), 35, new Vector2(305.24f, 507.13f));
        guide.hand.gameObject.SetActive(false);
        arrow.SetActive(true);
        arrow.Delay(2, () =>
        {
            arrow.SetActive(false);
            guide.hand.gameObject.SetActive(true);
            guide.Write(ReadyPanel.textPlace, 50, ReadyPanel.textSize);
            UIManager.Instance.TryGetPanel(out ReadyPanel ready, true);
            ready.OfferStart();
            ready.SetBuyBtnActive(true);
        });
    }

    void TeachBeforeMerge()
    {
        // This sets the step to StartGame, so EndDrag, which runs on after the merge, may show the
        // start button.
        if (!IsAt(Step.Merge, 1)) return;
        UIManager.Instance.TryGetPanel(out ReadyPanel ready, true);
        ready.OfferStart();
    }

    void TeachAfterMerge(CreatBarracks merged)
    {
        if (!IsAt(Step.Merge, 2)) return;
        tutorial.tutorialState = Step.Drag;
        TutorialPanel.Say(ZoraVurEzororuEnter.HintDrag);
        board.TutorialHand(merged.transform, board.BoxAreaList[ForemostArea].transform, Step.Drag);
    }
}
