using Step = ZoraVurEzororu.TutorialManager.TutorialState;

namespace ZoraVurEzororu;

/// <summary>What the first two levels show at the board.</summary>
public partial class BuyBarracksManager
{
    const int BuyingLevel = 1, MergingLevel = 2;

    /// <summary>In the first level one buys until so much money is left.</summary>
    const int Enough = 1500;

    /// <summary>Canvas units a second.</summary>
    const float HandSpeed = 300;

    static TutorialManager tutorial => TutorialManager.Instance;

    /// <summary>Nobody has told the player yet that barracks can be carried, so the first ones come to the rows that the enemy takes.</summary>
    static BoxArea PlaceOfLesson() => ZoraVurEzororuEnter.Instance.levelId == BuyingLevel ? ReadyPanel.OpenRow() : null;

    void TeachAfterBuy()
    {
        if (!tutorial.isTutorial || tutorial.tutorialState != Step.Buy) return;
        UIManager.Instance.TryGetPanel(out ReadyPanel ready, true);
        int level = ZoraVurEzororuEnter.Instance.levelId;
        if (level == MergingLevel && FindPair() is var (first, second))
        {
            tutorial.tutorialState = Step.Merge;
            TutorialPanel.Say(ZoraVurEzororuEnter.DragMergeBarracks);
            TutorialHand(first.canDragGameObject.transform, second.canDragGameObject.transform, Step.Merge);
            ready.SetBuyBtnActive(false);
        }
        else if (level == BuyingLevel && GameManager.Instance.moneyNumber <= Enough) ready.OfferStart();
    }

    /// <summary>The hand drags from one thing to another, again and again while the lesson stands at this step.</summary>
    public void TutorialHand(Transform from, Transform to, Step step)
    {
        UIManager.Instance.TryGetPanel(out TutorialPanel guide, true);
        GameManager game = GameManager.Instance;
        Rectangle hand = guide.hand;
        Vector2 OnScreen(Transform place) => GandryToolKit.Instance.WorldToGUIPosition(place.position, game.mainCamera, game.uiCamera, (Rectangle)hand.parent);
        Vector2 start = OnScreen(from), end = OnScreen(to);
        Tweens.Stop(hand);
        hand.anchoredPosition = start;
        guide.TutorialText.anchoredPosition = new Vector2(guide.TutorialText.anchoredPosition.x, start.y + 100);
        hand.localScale = Vector3.one;
        hand.TweenScale(0.6f, 0.5f).Ease(Ease.Linear).RealTime()
            .OnEnd(() => hand.TweenAnchoredPosition(end, Vector2.Distance(start, end) / HandSpeed).Ease(Ease.Linear).RealTime()
                .OnEnd(() => hand.Delay(0.3f, () =>
                {
                    if (tutorial.tutorialState == step) TutorialHand(from, to, step);
                })));
    }
}
