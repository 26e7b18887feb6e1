/*
 * Checks the text model behind an input field without any scene: which characters Insert lets in,
 * and how the caret, the selection and erasing treat words and characters made of two halves.
 */
namespace Engine.Tests;

public class EditedTextTests
{
    /// <summary>
    /// A limit of 0 means no limit. With limit 3, "ab" leaves one place, too few for the emoji's
    /// two halves, so it is dropped.
    /// </summary>
    [Theory]
    [InlineData(EditedText.Kind.Any, 0, "a\tb\nc你好", "abc你好")]
    [InlineData(EditedText.Kind.Any, 4, "ab你好吗", "ab你好")]
    // A character of two halves goes in whole or not at all.
    [InlineData(EditedText.Kind.Any, 3, "ab😀", "ab")]
    [InlineData(EditedText.Kind.Whole, 0, "-1x2-3.4", "-1234")]
    [InlineData(EditedText.Kind.Decimal, 0, "--1.5.2", "-1.52")]
    public void OnlyAllowedCharactersGoIn(EditedText.Kind kind, int limit, string typed, string kept)
    {
        var edited = new EditedText { kind = kind, limit = limit };
        edited.Insert(typed);
        Assert.Equal(kept, edited.text);
    }

    [Fact]
    public void TheCaretMovesSelectsAndErasesWholeCharacters()
    {
        var edited = new EditedText();
        edited.Set("one two 😀");
        edited.Step(false, false);
        // The text is 10 chars long and the emoji takes the last two, so one step back from the
        // end lands on 8.
        Assert.Equal(8, edited.caret);
        edited.Step(false, true, word: true);
        Assert.Equal("two ", edited.selected);
        edited.Insert("2");
        Assert.Equal("one 2😀", edited.text);
        edited.Erase(forward: true);
        edited.Erase(forward: false, word: true);
        Assert.Equal("one ", edited.text);
        edited.SelectAll();
        edited.Step(false, false);
        Assert.Equal((0, ""), (edited.caret, edited.selected));
        // At the start of the text there is nothing to erase backwards, and the text stays.
        edited.Erase(forward: false);
        Assert.Equal("one ", edited.text);

        // Nothing may stand in front of a minus.
        edited.kind = EditedText.Kind.Whole;
        edited.Set("-5");
        edited.Move(0, false);
        edited.Insert("4");
        Assert.Equal("-5", edited.text);
    }
}
