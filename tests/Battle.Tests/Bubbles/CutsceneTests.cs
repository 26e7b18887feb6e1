/*
 * Plays the cutscenes of the content on the test stage: dialogue, cartoon and narration. Play
 * copies a prefab, joins it to the camera and the player and starts it; tests then step frames,
 * tap or select, and look at texts and images. The ids of spoken lines arrive through a battle
 * event and collect in a list, which shows that no line was skipped or told twice. One test starts
 * a cutscene as part of a battle and ends that battle in the middle.
 */
using Engine;
using Ostrel.Battle;
using Ostrel.Common;

namespace Battle.Tests.Bubbles;

public class CutsceneTests : StageTest
{
    readonly List<int> lines = new();

    public CutsceneTests() => BattleEvent.OnBattleDialog += lines.Add;

    T Play<T>(string name) where T : BattleCutscene
    {
        GameObject made = Copy(Load<GameObject>("art/battle/cutscenes/" + name + ".prefab"), hub.transform);
        made.GetComponent<Canvas>().worldCamera = hub.battleCamera;
        var cutscene = made.GetComponent<T>();
        // Camera and player are set before the start, so the cutscene has them from its first
        // frame.
        cutscene.player = player;
        cutscene.Play();
        Assert.True(cutscene.IsPlaying());
        return cutscene;
    }

    [Fact]
    public void ATapCompletesALineAndTheNextGoesOn()
    {
        var dialogue = Play<BattleCutsceneDialog>("dialogue");
        Label line = dialogue.shotList[0].scripts[0];
        host.Step(20);
        Assert.StartsWith("Good", line.text);
        // After 20 frames the line is only partly typed, so the tap below has something to
        // complete.
        Assert.True(line.text.Length < 20);
        // The first tap finishes the typing and brings up the button; only the second leaves the
        // line.
        dialogue.OnClick(default);
        host.Step(5);
        Assert.EndsWith("picnic.", line.text);
        Assert.True(dialogue.nextButton.gameObject.activeSelf);
        dialogue.OnClick(default);
        host.Step(1);
        Assert.False(line.gameObject.activeSelf);
        Assert.Equal([61011, 61012], lines);
    }

    [Fact]
    public void ASelectionWaitsForItsAnswer()
    {
        var dialogue = Play<BattleCutsceneDialog>("dialogue");
        GameObject answers = dialogue.shotList[1].selection[0];
        // Waits for the answers to appear, but gives up after 1200 frames so that a failure cannot
        // hang the test.
        for (int i = 0; i < 1200 && !answers.activeSelf; i++) host.Step(1);
        // Another 600 frames without an answer must change nothing: a selection does not time out.
        host.Step(600);
        Assert.True(answers.activeSelf);
        dialogue.OnSelect();
        host.Step(600);
        Assert.False(dialogue.IsPlaying());
        Assert.Equal([61011, 61012, 61013, 61014], lines);
    }

    [Fact]
    public void ACartoonGoesOnByItselfOrWhenAsked()
    {
        var cartoon = Play<BattleCutsceneCartoon>("cartoon");
        Assert.Equal("hill1-en", cartoon.image.texture.name);
        // The second picture comes by itself within 250 frames, without a call.
        host.Step(250);
        Assert.Equal("hill2-en", cartoon.image.texture.name);
        cartoon.ShowNext();
        host.Step(2);
        Assert.Equal("hill3-en", cartoon.image.texture.name);
        cartoon.ShowNext();
        // After the last picture the cartoon does not stop at once: it still plays after 20 frames
        // and has finished after 35.
        host.Step(20);
        Assert.True(cartoon.IsPlaying());
        host.Step(15);
        Assert.False(cartoon.IsPlaying());
    }

    [Fact]
    public void ACartoonGoesOnThoughTheScriptsFailToTellTheLanguage()
    {
        GameSchemeProxy.OnGetUseLang = () => throw new InvalidOperationException("no language");
        var cartoon = Play<BattleCutsceneCartoon>("cartoon");
        GameSchemeProxy.OnGetUseLang = null;
        // Without an answer about the language the English picture is used.
        Assert.Equal("hill1-en", cartoon.image.texture.name);
        // Checks that the failure was reported and removes the reports in one go, however many
        // there are.
        Assert.NotEqual(0, errors.RemoveAll(e => e.Contains("no language")));
    }

    [Theory]
    [InlineData("stop", 0)]
    [InlineData("skip", 0)]
    [InlineData("play again", 1)]
    public void ABattleThatIsEndedInACutsceneTakesItAlong(string how, int left)
    {
        usual = ["播放一个战斗中过场动画"]; // Each start is told at the level of errors.
        hub.input = new GameObject("Input").AddComponent<BattleInput>();
        player.prelude.Add(new EpisodeCutscene { player = player, prefab = Load<GameObject>("art/battle/cutscenes/cartoon.prefab") });
        player.Play();
        host.Step(5);
        // A running cutscene keeps the battle's input switched off.
        Assert.False(hub.input.enabled);
        if (how == "stop") player.Stop();
        else if (how == "skip") player.SkipToPostlude();
        else player.Play();
        host.Step(5);
        // Stopping and skipping leave no cutscene and give the input back. Playing again leaves
        // exactly one, the new start, with the input still off; two would mean that the old one
        // had survived.
        Assert.Equal((left, left == 0), (Objects.FindObjects<BattleCutscene>().Length, hub.input.enabled));
    }

    [Fact]
    public void ANarrationShowsItsLinesInTheirStyles()
    {
        var narration = Play<BattleCutsceneNarration>("narration");
        BattleCutsceneNarration.Script[] script = narration.shotList[0].scripts;
        host.Step(20);
        // The first line fades in, so its alpha is somewhere in between, while the second has not
        // begun.
        Assert.InRange(script[0].txt.color.a, 0.05f, 0.95f);
        Assert.Equal(0, script[1].txt.color.a);
        host.Step(60);
        // The second line slides, and after 80 frames it is still on its way to its place.
        Assert.InRange(script[1].txt.rectangle.anchoredPosition.y, -89, -1);
        host.Step(40);
        string typed = script[2].txt.text;
        // The third line is typed: after 120 frames it has at most 20 of its 32 characters.
        Assert.InRange(typed.Length, 1, 20);
        narration.OnClick(default); // Stays pending until the line is typed, and then spares the wait.
        host.Step(150);
        Assert.False(narration.IsPlaying());
        Assert.Equal("Today somebody dropped a teacup.", script[2].txt.text);
        Assert.Equal([61031, 61032, 61033], lines);
    }
}
