/*
 * Plays its templates first with a plausible wrong attempt and then with the answer inside Solve.
 * Refused makes sure that no result appears after a wrong drag, rub, cut or match, while the plain
 * presses and typed answers go on without that wait. The groups share one test and the list of
 * errors, which is checked once at the end.
 */
using vuskVuduzUzizo.Scripts.Level;

namespace Games.Tests;

/// <summary>The late brain-teasers of all kinds: each refuses what everybody tries first, and has its answer.</summary>
public class VuduzUzizoLateTests : VuduzUzizoTest
{
    [Fact]
    public void Every_puzzle_has_its_answer()
    {
        PressAndFind();
        Carry();
        RubAndCut();
        TypeAndChoose();
        Assert.Empty(errors);
    }

    void PressAndFind()
    {
        Open(template: 38);
        foreach (string thing in new[] { "Nothing", "ShadowFlower", "ShadowDuck", "ShadowRobot" }) Press(thing);
        Solve(() => Press("ShadowUmbrella"));

        Open(template: 70);
        foreach (string tile in new[] { "TilePig", "TileCat", "TileLion" }) Press(tile);
        Solve(() => Press("TileBox"));

        Open(template: 82);
        Press("Clock", rest: 10);   // who finds the answer while the mark still shows is heard
        Solve(() => Press("Boy"));

        Open(template: 86);
        Press("Dog");
        Solve(() => Press("Limp"));
    }

    void Carry()
    {
        Open(template: 83);
        Drag("LastMatch", "Match");
        Refused();
        Solve(() => Drag("LastMatch", "Place"));

        Open(template: 87);
        Drag("Mouse", "Bait");
        Refused();
        // The pot comes first and gets 30 frames to fall; after that the knight can go to the
        // bait.
        Drag("Pot", "Head");
        host.Step(30);
        Solve(() => Drag("Knight", "Bait"));

        Open(template: 89);
        Drag("Trophy", "King");
        Refused();
        Solve(() => Drag("Trophy", "You"));
    }

    void RubAndCut()
    {
        Open(template: 52);
        Drag("Banana", "Ticket");
        Refused();
        Solve(() => Rub("Cat", Thing("Layer").position, 1.6f, 1));

        Open(template: 64);
        Rub("Cloth", Thing("OldLamp").position, 1.2f, 1);
        Refused();
        Solve(() => Rub("Cloth", Thing("NewLamp").position, 1.2f, 1));

        Open(template: 81);
        Rub("Sponge", Thing("Bear").position + new Vector3(0, -1), 0.5f, 0.4f);   // the mud alone
        Refused();
        Solve(() => Rub("Sponge", Thing("Bear").position, 1.6f, 2));

        Open(template: 56);
        Cut(new Vector3(2.2f, 3.9f), new Vector3(2.2f, 0.8f));
        Refused();
        Solve(() => Cut(new Vector3(-0.6f, 3.9f), new Vector3(-0.7f, 0.8f)));

        // Two halves are not enough: the cut has to part the right things.
        foreach ((int template, Vector3 way) in new[] { (60, Vector3.up), (76, Vector3.right), (84, Vector3.up) })
        {
            Open(template);
            // Across is at right angles to the way that solves. For template 60 the way is up, so
            // the cut from left to right is refused and the one from bottom to top is the answer,
            // both reaching 3.6 metres to either side of the middle.
            Vector3 middle = Thing("MainItem").position, across = way == Vector3.up ? Vector3.right : Vector3.up;
            Cut(middle - across * 3.6f, middle + across * 3.6f);
            Refused();
            Solve(() => Cut(middle - way * 3.6f, middle + way * 3.6f));
        }
    }

    void TypeAndChoose()
    {
        Open(template: 68);
        Type("1");
        Solve(() => Type("12"));

        Open(template: 88);
        Type("silence");
        Solve(() => Type(""));

        Open(template: 72);
        Press("Btn_Match");
        Refused();
        // The match is refused until two presses have leafed to the right card.
        for (int i = 0; i < 2; i++) Press("Card1");
        Solve(() => Press("Btn_Match"));
    }

    /// <summary>
    /// Waits is true when the panel stays away, here for 170 frames, so a result after a wrong
    /// attempt fails the test.
    /// </summary>
    void Refused() => Assert.True(Waits("ResultPanel", 170));

    /// <summary>
    /// Writes into the field directly and then submits; Single fails if the level has no input or
    /// several.
    /// </summary>
    void Type(string answer)
    {
        InputLevelBehavior level = Assert.Single(FindObjects<InputLevelBehavior>());
        InGame(() => level.inputField.text = answer);
        Press("Btn_Submit");
    }
}
