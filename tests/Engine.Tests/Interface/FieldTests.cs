/*
 * Drives input fields and dropdowns through injected keys, text and pointer moves, as a player
 * would. MakeField builds a field with label and placeholder; Type and Strike inject input and
 * step the host, so their effect can be checked when they return. Text goes to the field only
 * while it has the focus, so a test clicks it before typing.
 */
namespace Engine.Tests;

public class FieldTests : PointerTest
{
    InputField MakeField()
    {
        InputField field = Add<Image>("field", canvas, 0, 0, 400, 60).gameObject.AddComponent<InputField>();
        field.label = Add<Label>("label", field);
        // Leaves 10 units at each side: in a field 400 wide the text begins at -190, which the
        // caret test relies on.
        field.label.rectangle.Stretch(10);
        field.label.alignment = Alignment.MiddleLeft;
        field.placeholder = Add<Image>("placeholder", field);
        host.Step();
        return field;
    }

    void Type(string text) { Input.Inject(new(InputEvent.Kind.Text, text: text)); host.Step(); }

    /// <summary>
    /// The modifier goes down before the key and up after it, so it is held for the whole stroke.
    /// The step in the middle lets the field handle the key while it is down.
    /// </summary>
    void Strike(Key key, Key with = Key.None)
    {
        if (with != Key.None) Input.Inject(new(InputEvent.Kind.KeyDown, code: (int)with));
        Input.Inject(new(InputEvent.Kind.KeyDown, code: (int)key));
        host.Step();
        Input.Inject(new(InputEvent.Kind.KeyUp, code: (int)key));
        if (with != Key.None) Input.Inject(new(InputEvent.Kind.KeyUp, code: (int)with));
        host.Step();
    }

    [Fact]
    public void AFieldTakesWhatIsTypedUntilItIsLeft()
    {
        InputField field = MakeField();
        var changed = new List<string>();
        var ended = new List<string>();
        field.onValueChanged.AddListener(changed.Add);
        field.onEndEdit.AddListener(ended.Add);
        Type("lost");
        Click(0, 0);
        // Focus alone does not hide the placeholder; it goes once there is text.
        Assert.True(field.isFocused && field.placeholder.enabled);
        Type("你好 ");
        Type("abc");
        Strike(Key.Backspace);
        Assert.Equal(["你好 ", "你好 abc", "你好 ab"], changed);
        Assert.Equal("你好 ab", field.label.text);
        Assert.False(field.placeholder.enabled);

        // Selects the "b", cuts it, and pastes it at the start: "你好 ab" becomes "你好 a" and then
        // "b你好 a".
        Strike(Key.Left, Key.LeftShift);
        Strike(Key.X, Key.LeftControl);
        Strike(Key.Home);
        Strike(Key.V, Key.LeftControl);
        Assert.Equal("b你好 a", field.text);
        Strike(Key.Return);
        Assert.False(field.isFocused);
        Assert.Null(events.selected);
        Assert.Equal(["b你好 a"], ended);
        Type("lost");

        Click(0, 0);
        Type("x");
        // Escape drops the "x" and brings back the text from before this editing.
        Strike(Key.Escape);
        Assert.Equal("b你好 a", field.text);
        Click(0, 0);
        Click(0, 500);
        // One for Return, one for Escape and one for the click outside: each way of leaving
        // reports an end.
        Assert.Equal(3, ended.Count);
    }

    [Fact]
    public void APressPlacesTheCaretAndADragSelects()
    {
        InputField field = MakeField();
        field.text = "一二三四五六七八九十一二三四五六";
        host.Step();
        float start = -190, size = field.label.fontSize;
        // These characters are as wide as the font size, so the drag from 2 to 4 widths selects
        // the third and fourth, which "x" then replaces.
        Press(start + 2 * size, 0);
        Point(start + 4 * size, 0);
        Release(start + 4 * size, 0);
        Type("x");
        Assert.StartsWith("一二x五", field.text);
        // Longer than the field, it slides so that its end shows while one types there.
        Strike(Key.End);
        host.Step(2);
        Assert.True(field.label.rectangle.anchoredPosition.x < -50);
        // Suggestions of Chinese input stand where one types.
        Assert.Equal(new Vector2(540 + 187, 960), Input.caret.center, (a, b) => (a - b).magnitude < 4);
        // Leaving the field slides the text back to its beginning.
        Strike(Key.Return);
        host.Step();
        Assert.Equal(0, field.label.rectangle.anchoredPosition.x, 3);
        field.kind = EditedText.Kind.Whole;
        // Text set from code passes the same filter as typed text, so the "a" is dropped.
        field.text = "12a3";
        Assert.Equal("123", field.text);
    }

    [Fact]
    public void ADropdownOpensChoosesAndClosesOutside()
    {
        Dropdown dropdown = Add<Image>("dropdown", canvas, 0, 0, 200, 50).gameObject.AddComponent<Dropdown>();
        dropdown.captionText = Add<Label>("caption", dropdown);
        var list = Add<VerticalLayout>("list", dropdown, 0, -125, 200, 200);
        dropdown.template = list.rectangle;
        dropdown.item = Add<Image>("item", list, 0, 0, 200, 50).gameObject.AddComponent<Toggle>();
        dropdown.itemText = Add<Label>("text", dropdown.item);
        dropdown.options = [new("red"), new("green"), new("blue")];
        // The template stays hidden until the dropdown opens.
        list.gameObject.SetActive(false);
        var chosen = new List<int>();
        dropdown.onValueChanged.AddListener(chosen.Add);
        // Something above it in the tree must not cover the open list.
        Image cover = Add<Image>("cover", canvas, 0, -125, 200, 200);
        host.Step();
        Assert.Equal("red", dropdown.captionText.text);
        Click(0, 0);
        host.Step();
        Assert.True(dropdown.isOpen);
        // The list reaches from -25 down to -225 in lines of 50, so the third line is centred at
        // -150.
        Click(0, -150); // the third line
        Assert.Equal([2], chosen);
        Assert.Equal("blue", dropdown.captionText.text);
        Assert.False(dropdown.isOpen);
        Click(0, 0);
        host.Step();
        // The press is enough to close the list, without a release, and the value stays as it was.
        Press(300, 600);
        Assert.False(dropdown.isOpen);
        Assert.Equal(2, dropdown.value);
    }
}
