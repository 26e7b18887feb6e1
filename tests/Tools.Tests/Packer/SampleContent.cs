/*
 * Holds the texts of a small world and writes them into a folder, unpacked, so that a test can
 * spoil or change them first. The level nests the ball and plays the swing clip, and both
 * templates use the words file. Tests replace pieces such as 'speed: 2.5' by their exact text and
 * expect the values given here, so a change must be carried over to them.
 */
namespace Tools.Tests.Packer;

/// <summary>A small world: a bound call, a clip with an event, a nested template, two templates that share a file.</summary>
static class SampleContent
{
    /// <summary>
    /// A dollar sign leads to an object by its id, and $root to the top one. $balls/skin goes
    /// through the nested ball to an id of that file, while the ids under set are the ball's own.
    /// </summary>
    public const string Level = """
        name: Level
        layer: L12
        tag: Player
        components:
          - type: Sample.Gate
            speed: 2.5
            mood: Wild
            color: "#ff8000"
            hits: [UI, L12]
            fade: [[0, 1], [2, 0]]
            prizes: [{name: star}, {name: coin, count: 5}]
            bullet: sample/ball.prefab
            bell: $start
            table: sample/Words.de.txt
            balance: sample/balance.asset
            secret: 9
          - type: ClipPlayer
            clip: sample/swing.anim
        children:
          - id: start
            name: Btn_Start
            at: [0, -300, 0]
            turn: 90
            components:
              - type: Sample.Bell
                onClick:
                  - {to: $root.Sample.Gate, call: OpenLevel, with: 3}
                  - {to: $balls/skin, call: SetActive, with: false}
          - id: balls
            from: sample/ball.prefab
            at: [4, 0, 0]
            set:
              $skin: {layer: UI}
              $root.Sample.Bell: {onTurn: []}
        """;

    /// <summary>
    /// The bullet points back into this same file, at the skin that holds it, which tries a
    /// reference from a template to its own part.
    /// </summary>
    public const string Ball = """
        name: Ball
        components:
          - type: Sample.Bell
            onTurn: [{to: $skin, call: SetActive, with: true}]
        children:
          - id: skin
            name: Skin
            components:
              - type: Sample.Gate
                table: sample/Words.de.txt
                bullet: sample/ball.prefab$skin
        """;

    /// <summary>
    /// The event lies half way through, so a test can stop before or after it.
    /// </summary>
    public const string Swing = """
        length: 1
        tracks:
          - {field: at.x, keys: [[0, 0], [1, 10]]}
        events:
          - {at: 0.5, call: Strike}
        """;

    public static PackedFolder Write(PackedFolder folder)
    {
        folder.Write("sample/level.prefab", Level);
        folder.Write("sample/ball.prefab", Ball);
        folder.Write("sample/swing.anim", Swing);
        // The two kinds of line end are there on purpose: the text must arrive unchanged.
        folder.Write("sample/Words.de.txt", "eins\r\nzwei\n");
        folder.Write("sample/balance.asset", "type: Sample.Balance\nlives: 5\nharder: sample/hard.asset\n");
        // Closes a ring with balance.asset, so neither can be finished before the other is known.
        folder.Write("sample/hard.asset", "type: Sample.Balance\nharder: sample/balance.asset\n");
        folder.Write("scenes/play.scene", "objects:\n  - from: sample/level.prefab\n  - {name: Sun, at: [0, 5, 0]}\n");
        // Returned so that a field can be set in one expression.
        return folder;
    }
}
