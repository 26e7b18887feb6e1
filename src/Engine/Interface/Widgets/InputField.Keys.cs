/*
 * Turns keys, typed text and the pointer into changes of the edited text. While the field is
 * focused, OnUpdateSelected gives each key to Press, then inserts the typed characters, and Take
 * copies the result into the field and tells listeners. Pointer presses place the caret and drags
 * extend the selection from there. These change only the caret and anchor, so they need no Take.
 */
namespace Engine;

public partial class InputField
{
    public override void OnUpdateSelected(InterfaceEvent e)
    {
        if (!isFocused) return;
        // Enter belongs to the edit, and must not press the field as well.
        e.used = true;
        // A field that stops being interactable during an edit ends it before any more keys are
        // handled.
        if (!IsInteractable()) { Deactivate(); return; }
        foreach (Key key in Input.typedKeys)
        {
            Press(key);
            // Enter or Escape may have ended the edit; later keys and the typed text of this
            // update are then dropped.
            if (!isFocused) return;
        }
        // With Control held, characters are not inserted, so a shortcut such as Control+A does not
        // also type its letter.
        if (Input.typedText.Length > 0 && !Input.Holds(Key.LeftControl) && !Input.Holds(Key.RightControl)) edited.Insert(Input.typedText);
        // One call for all keys and text of this update, so listeners hear of the final text only,
        // and only if it differs.
        Take(true);
    }

    void Press(Key key)
    {
        bool select = Input.Holds(Key.LeftShift) || Input.Holds(Key.RightShift), control = Input.Holds(Key.LeftControl) || Input.Holds(Key.RightControl);
        switch (key)
        {
            // Take comes first because ending the edit reports the field's stored text, which does
            // not yet hold the keys handled earlier in this update.
            case Key.Return when !_multiLine: Take(true); Deactivate(); break;
            case Key.Return: edited.Insert("\n"); break;
            case Key.Escape:
                // Goes back to the text stored when the field got the focus; listeners are told
                // only if that differs from the text last taken over.
                edited.Set(before);
                Take(true);
                Deactivate();
                break;
            case Key.Backspace: edited.Erase(forward: false, control); break;
            case Key.Delete: edited.Erase(forward: true, control); break;
            case Key.Left: edited.Step(false, select, control); break;
            case Key.Right: edited.Step(true, select, control); break;
            case Key.Up: StepLine(1, select); break;
            case Key.Down: StepLine(-1, select); break;
            case Key.Home: edited.Move(0, select); break;
            case Key.End: edited.Move(edited.text.Length, select); break;
            case Key.A when control: edited.SelectAll(); break;
            case Key.C when control: Copy(); break;
            case Key.X when control:
                Copy();
                // Inserting nothing replaces the selection with nothing, which cuts it.
                if (edited.selected.Length > 0) edited.Insert("");
                break;
            // The paste goes through the same rules as typing: "12a3" put into an empty field for
            // whole numbers becomes "123".
            case Key.V when control: edited.Insert(Application.clipboard.Replace("\r", "")); break;
        }
        // Starts the blink period again, so that the caret is visible right after a key.
        blink = 0;
    }

    /// <summary>
    /// With nothing selected the clipboard keeps what it had.
    /// </summary>
    void Copy()
    {
        if (edited.selected.Length > 0) Application.clipboard = edited.selected;
    }

    void StepLine(int up, bool select)
    {
        // On a single line, up goes to the beginning and down to the end.
        if (_label == null || !_multiLine) { edited.Move(up > 0 ? 0 : edited.text.Length, select); return; }
        Rect at = _label.layout.CaretAt(edited.caret);
        // Aims at the middle of the neighbouring line: a caret at y 40 with height 20 has its
        // centre at 50, so one line up is 70. The column is read from the caret each time and not
        // remembered between presses.
        edited.Move(_label.layout.IndexAt(new Vector2(at.x, at.center.y + up * at.height)), select);
    }

    /// <summary>
    /// Without a label, or when the pointer cannot be converted to the label's space, the end of
    /// the text is used.
    /// </summary>
    int IndexAt(PointerEvent e) =>
        _label != null && _label.rectangle.ScreenToLocal(e.position, e.pressCamera, out Vector2 point) ? _label.layout.IndexAt(point) : edited.text.Length;

    public override void OnPointerDown(PointerEvent e)
    {
        if (e.button != PointerEvent.Button.Left || !IsInteractable()) return;
        base.OnPointerDown(e);
        // Comes after the base call, because gaining the focus selects all of the text and this
        // replaces that with a caret at the pointer. The anchor set here is where a drag begins
        // its selection.
        edited.Move(IndexAt(e), select: false);
        if (e.clickCount == 2) edited.SelectAll();
        blink = 0;
    }

    // A drag selects, so it must not scroll a list around the field.
    public override void OnBeginDrag(PointerEvent e) { }

    public override void OnDrag(PointerEvent e)
    {
        if (isFocused && e.button == PointerEvent.Button.Left) edited.Move(IndexAt(e), select: true);
    }
}
