/*
 * Tests what actors say and what is told about them: timed speech, the introduction that turns
 * over when tapped, buff icons, fixed bubbles and skill details. All of it goes through one bubble
 * manager, whose overloads of Show choose the kind. Tests call Show or a notification, step the
 * host for layout, animation and destruction, and then inspect the objects under the manager.
 * Repeated calls for the same actor act like taps, so their order matters.
 */
using Engine;
using Ostrel.Battle;
using static Ostrel.Battle.BattleIntroductionBubble.BubbleState;

namespace Battle.Tests.Bubbles;

public class BubbleTests : StageTest
{
    /// <summary>
    /// Searched anew at each use, so it is null once the bubble has gone. Destruction takes effect
    /// with a frame, which is why tests step before they expect null.
    /// </summary>
    BattleIntroductionBubble Open => bubbles.GetComponentInChildren<BattleIntroductionBubble>();

    [Fact]
    public void SpeechFitsItsTextAndGoes()
    {
        bubbles.Show(Node(1), "Hm");
        bubbles.Show(Node(2), "These are quite a few words more than anybody could ever say on one line of a bubble");
        host.Step(30);
        Assert.Equal(2, bubbles.dynamicBubbles.Count);
        (BattleTalkingBubble small, BattleTalkingBubble large) = (bubbles.dynamicBubbles[0], bubbles.dynamicBubbles[1]);
        // The long text wraps onto further lines, and its bubble has to grow by more than 60 over
        // the short one.
        Assert.True(large.image.rectangle.rect.height > small.image.rectangle.rect.height + 60);
        Assert.True(large.text.preferredHeight <= large.text.rectangle.rect.height + 0.01f, "the text runs out of its bubble");
        Assert.Equal(1, large.image.color.a);
        // By now 210 frames have passed in all, enough for both bubbles to fade and leave the
        // list.
        host.Step(180);
        Assert.Empty(bubbles.dynamicBubbles);
        Assert.Null(bubbles.GetComponentInChildren<BattleTalkingBubble>());
    }

    [Fact]
    public void NobodySpeaksWithoutWordsOrFittingBubble()
    {
        bubbles.Show(Node(1), "");
        Node(2).bubbleStyle = 0;
        bubbles.Show(Node(2), "Hello");
        // Neither an empty text nor an actor with bubble style 0 may create an object, not even a
        // hidden one.
        Assert.Equal(0, bubbles.transform.childCount);
    }

    [Fact]
    public void TapsTurnAnIntroductionOverAndCloseIt()
    {
        bubbles.Show(Node(1), 1, "");
        Assert.Equal(STATE_INTRADUCTION, Open.curState);
        Assert.Equal("Actor 1", Open.heroName_pro.text);
        // The same actor again means a tap: the first call opens the introduction, the second
        // turns it to the words, and the third closes it.
        bubbles.Show(Node(1), 1, "");
        Assert.Equal(STATE_TALKING, Open.curState);
        bubbles.Show(Node(1), 1, "");
        host.Step(1);
        Assert.Null(Open);

        // Here the bubble opens with the words, so one click turns it to the introduction instead
        // of away from it.
        bubbles.Show(Node(1), 3, "Tap me");
        Open.onClick();
        Assert.Equal(STATE_INTRADUCTION, Open.curState);
        // Another actor replaces the open bubble rather than turning it over.
        bubbles.Show(Node(2), 1, "");
        host.Step(1);
        Assert.Equal("Actor 2", Open.heroName_pro.text);
        // The bubble closes with the death of the actor it describes.
        bubbles.NotifyDead(Node(2).role);
        host.Step(1);
        Assert.Null(Open);

        // Turned over in one frame: the buffs stay away from the words.
        bubbles.RecordRoleBuff(1, 5, "star", 0);
        bubbles.Show(Node(1), 1, "");
        bubbles.Show(Node(1), 1, "");
        host.Step(3);
        Assert.False(Open.buffList.gameObject.activeSelf);

        // Destroyed by somebody else, it opens again all the same.
        Destroy(Open.gameObject);
        host.Step(1);
        // The manager may still hold the destroyed bubble. Closing it has to cope with that and
        // clear the way for a new one.
        bubbles.DestroyBattleIntroductionBubble();
        bubbles.Show(Node(1), 1, "");
        Assert.NotNull(Open);
    }

    [Fact]
    public void AnIntroductionGrowsWithItsTextsAndBuffs()
    {
        bubbles.Show(Node(1), 1, "");
        // Sizes are read only after a few frames, since the layout needs them to settle.
        host.Step(3);
        (float plain, Vector3 second) = (Open.bubbleFrame.rect.height, Open.textFrame2.localPosition);
        // The plain bubble is removed first, so the next call builds a new one from the changed
        // data instead of turning this one over.
        bubbles.DestroyBattleIntroductionBubble();
        host.Step(1);

        Node(1).role.bubbleData.info1 = "one\ntwo";
        bubbles.RecordRoleBuff(1, 5, "star", 0);
        bubbles.Show(Node(1), 1, "");
        host.Step(3);
        // How much the first text outgrew its default height because of its second line.
        float line = Open.info1_pro.rectangle.rect.height - Open.defaultHeight;
        Assert.True(line > 20);
        // The frame grows by exactly the extra text and the list of buffs, nothing else.
        Assert.Equal(plain + line + Open.buffList.rect.height, Open.bubbleFrame.rect.height, 0.01);
        // y points upwards, so moving the second text down by the extra height means subtracting
        // it.
        Assert.Equal(second.y - line, Open.textFrame2.localPosition.y, 0.01);
    }

    [Fact]
    public void BuffsAreCountedAlsoWhileNobodyLooks()
    {
        for (int i = 0; i < 3; i++) bubbles.RecordRoleBuff(1, 5, "star", 0);
        // No bubble is open and no icon is named, yet the count drops: 3 - 1 = 2, which the bubble
        // shows once it opens.
        bubbles.RemoveRoleBuff(1, 5, null);
        bubbles.Show(Node(1), 1, "");
        host.Step(3);
        Assert.Equal("2", Shown());
        // From 2 to 1 the icon stays without a number; the next removal brings 0 and takes the
        // icon away. Both are visible without stepping a frame.
        bubbles.RemoveRoleBuff(1, 5, "star");
        Assert.Equal("", Shown()); // One alone is not counted.
        bubbles.RemoveRoleBuff(1, 5, "star");
        Assert.Null(Shown());
        // One removal more than was recorded must do no harm.
        bubbles.RemoveRoleBuff(1, 5, "star");

        bubbles.RecordRoleBuff(1, 5, "star", 0);
        bubbles.Reset(); // A replay counts from none.
        // One buff before the reset and one after it must count as one. Had the first survived,
        // the label would read "2".
        bubbles.RecordRoleBuff(1, 5, "star", 0);
        bubbles.Show(Node(1), 1, "");
        host.Step(3);
        Assert.Equal("", Shown());

        // Tells three cases apart: null for no icon, an empty string for an icon without a number,
        // and otherwise the number.
        string Shown()
        {
            foreach (Transform icon in Open.buffList.GetComponentsInChildren<Transform>())
                if (icon.name.StartsWith("t_buff", StringComparison.Ordinal)) return icon.GetComponentInChildren<RichLabel>().Exists(out RichLabel count) ? count.text : "";
            return null;
        }
    }

    [Fact]
    public void TapsCountTwoSecondsIntoTheBattle()
    {
        bubbles.NotifyBattleBegin();
        // At sixty frames a second two seconds are 120 frames, so taps are still ignored after 115
        // and count after 125.
        host.Step(115);
        Assert.True(bubbles.ignoreClick);
        host.Step(10);
        Assert.False(bubbles.ignoreClick);
        bubbles.NotifyBattleEnd();
        // The end may be reported twice and leaves the same state.
        bubbles.NotifyBattleEnd();
        Assert.True(bubbles.ignoreClick);
    }

    [Fact]
    public void AReplayShowsOnlyFixedBubblesThatHaveWords()
    {
        BattleStaticBubble[] all = [.. new[] { 1, 2 }.Select(id =>
        {
            var made = Copy(Load<GameObject>("art/battle/bubbles/fixed.prefab"), bubbles.transform).GetComponent<BattleStaticBubble>();
            made.bubbleId = id;
            return made;
        })];
        bubbles.staticBubbles.AddRange(all);
        // Only the first bubble is listed under actor 1, so it alone is hidden when that actor
        // dies.
        bubbles.staticBubbleIndex[Node(1)] = [all[0]];
        // The first listener throws. Invoked as a single delegate the chain would stop there, so
        // the listeners have to be called one by one for the second to answer.
        BattleEvent.OnRequireBubbleText = _ => throw new InvalidOperationException("no words");
        BattleEvent.OnRequireBubbleText += id => id == 1 ? "Ready!" : null;
        bubbles.LayoutLoaded();
        // One error is expected for each of the two bubbles, since the failing listener is asked
        // for both.
        Expect("no words");
        Expect("no words");
        bubbles.InitializeAfterLoad();
        // The second bubble got null as its text and is therefore hidden.
        Assert.Equal([true, false], all.Select(bubble => bubble.gameObject.activeSelf));
        Assert.Equal("Ready!", all[0].text.text);
        bubbles.NotifyDead(Node(1).role);
        Assert.False(all[0].gameObject.activeSelf);
        bubbles.Reset();
        // A reset brings back the bubble hidden by death, but not the one that has no words.
        Assert.Equal([true, false], all.Select(bubble => bubble.gameObject.activeSelf));
    }

    [Fact]
    public void NothingSaidIsLeftForTheNextBattle()
    {
        bubbles.Show(Node(1), "Hello");
        bubbles.Show(Node(1), 1, "");
        // Together with the two calls above this puts one bubble of each kind on the layer, three
        // children in all.
        bubbles.Show(new Dictionary<string, string> { ["image"] = "ilva", ["name"] = "Ilva", ["skill"] = "Star" });
        host.Step(10);
        Assert.Equal(3, bubbles.transform.childCount);
        bubbles.Clear();
        host.Step(1);
        Assert.Equal(0, bubbles.transform.childCount);
    }

    [Theory]
    [InlineData("技能详情文本信息缺失！", "image", "name")]
    [InlineData("获取图片失败，name=image", "image", "name", "skill")]
    public void DetailsThatLackSomethingAreTold(string error, params string[] keys)
    {
        // Each key serves as its own value, so the full set asks for a picture called "image",
        // which cannot be found.
        var given = keys.ToDictionary(key => key, key => key);
        // With two keys the skill text is missing. A picture that exists makes sure that only this
        // is reported.
        if (keys.Length == 2) given["image"] = "ilva";
        bubbles.Show(given);
        Assert.Equal([error], errors);
        errors.Clear();
    }
}
