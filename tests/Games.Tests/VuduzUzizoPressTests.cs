using vuskVuduzUzizo.SampleFrame02.Scripts.UI.UI;
using vuskVuduzUzizo.Scripts.Common;

namespace Games.Tests;

/// <summary>Puzzles in which one presses and finds.</summary>
public class VuduzUzizoPressTests : VuduzUzizoTest
{
    /// <summary>Template, a press that does not solve it, and those that do.</summary>
    static readonly (int template, string wrong, string[] right)[] answers =
    [
        (3, "Block5", ["Title"]),
        (6, "Lamp", ["Blind"]),
        (10, "StaticRabbit", ["Tree"]),
        (14, "Scissors", ["Paper"]),
        (18, "Fish2", ["Sail"]),
        (22, "Girl", ["Mirrored balloon", "Mirrored balloon", "Mirrored cat", "Mirrored star", "Mirrored flower", "Mirrored candy"]),
        (26, "Answer3", ["Answer7"]),
        (30, "Milk", ["Sun"]),
        (34, "Cloud1", ["Cloud3"]),
        (42, "Mouse4", ["Cat"]),
        (46, "Button", []),
        (50, "Answer3", ["Answer4"]),
        (54, "Clock", ["Moon", "Lamp", "Lamp", "Candle", "Tv", "Phone"]),
        (58, "Thief", ["King"]),
        (62, "Rabbit", ["Snail"]),
        (66, "Boy", ["Clock"]),
        (80, "Genie", ["Wish1", "Wish3", "Wish2"]),
    ];

    /// <summary>The result is loaded on another thread, so that it may take any number of frames.</summary>
    void Answer(Action answer)
    {
        Assert.True(GameObject.Find("ResultPanel") == null, "The level was solved before its answer was given");
        answer();
        Until("the result", () => GameObject.Find("ResultPanel") != null);
    }

    [Fact]
    public void Every_puzzle_has_its_answer()
    {
        var faults = new List<string>();
        void Try(int template, Action play)
        {
            Open(template);
            if (Record.Exception(play) is { } fault) faults.Add(template + ": " + fault.Message);
            InGame(() => UIManager.Instance.Hide(UIDefine.ResultPanel));
        }

        foreach ((int template, string wrong, string[] right) in answers)
            Try(template, () =>
            {
                Press(wrong);
                foreach (string early in right.SkipLast(1)) Press(early);
                Answer(() =>
                {
                    if (right.Length > 0) Press(right[^1]);
                });
            });

        // The light finds the cat while it is dragged.
        Try(74, () =>
        {
            Drag("Light", "Mouse");
            Answer(() => Drag("Light", "Cat"));
        });

        // What was caught stays caught.
        Try(78, () =>
        {
            Drag("Magnifier", "Ghost1");
            Drag("Magnifier", "Ghost2");
            Answer(() => Drag("Magnifier", "Ghost3"));
        });
        Assert.Empty(faults);
        Assert.Empty(errors);
    }
}
