/*
 * Draws the caret or the selection of a focused field and keeps the caret in sight. MakeCaret runs
 * when the field is selected and makes or wakes a graphic under the label. From then on LateUpdate
 * advances the blinking, slides the label, reports the caret's place on the screen and asks for a
 * new mesh when the look has changed. When the edit ends the graphic is switched off, and
 * ScrollToCaret runs once more to bring the text back to its beginning.
 */
namespace Engine;

public partial class InputField
{
    /// <summary>
    /// The caret shows in the first half of each period of two BlinkTimes: at 0.3 s it is seen, at
    /// 0.7 s hidden, at 1.2 s seen again.
    /// </summary>
    const float BlinkTime = 0.5f, CaretWidth = 3;

    TextCaret caret;
    /// <summary>
    /// blink counts seconds since the last key, press or change; slide is how far the label now
    /// stands to the left of its resting place.
    /// </summary>
    float blink, slide;
    (string, int, int, bool) shownLook;

    /// <summary>The caret and the selection behind the text.</summary>
    sealed class TextCaret : Graphic
    {
        public InputField field;

        public override void OnPopulateMesh(MeshBuffer mesh)
        {
            mesh.Clear();
            TextLayout layout = field._label.layout;
            EditedText edited = field.edited;
            if (edited.start == edited.end)
            {
                Rect at = layout.CaretAt(edited.caret);
                if (field.blink % (2 * BlinkTime) < BlinkTime) Add(mesh, at.x - CaretWidth / 2, at.x + CaretWidth / 2, at, field.caretColor);
                return;
            }
            // A band for each line that the selection touches.
            Rect from = layout.CaretAt(edited.start), to = layout.CaretAt(edited.end), area = rectangle.rect;
            // Walks down from the first line, one line height at a time; the 1 absorbs rounding.
            // From y 40 to y 0 with height 20 it draws bands at 40 and 20 and leaves the last line
            // to the call below.
            for (float y = from.y; y > to.y + 1; y -= from.height)
                Add(mesh, y == from.y ? from.x : area.xMin, area.xMax, new Rect(0, y, 0, from.height), field.selectionColor);
            // The last line begins at the left edge if there were lines above it, otherwise where
            // the selection starts.
            Add(mesh, from.y > to.y + 1 ? area.xMin : from.x, to.x, to, field.selectionColor);
        }

        /// <summary>
        /// Only the vertical extent of the line is used, which is why the bands above can pass a
        /// rectangle without width.
        /// </summary>
        static void Add(MeshBuffer mesh, float left, float right, Rect line, Color color) =>
            mesh.AddQuad(Rect.MinMax(left, line.yMin, right, line.yMax), color, new Rect(0, 0, 1, 1));
    }

    void MakeCaret()
    {
        if (_label == null) return;
        if (GetComponent<RectangleMask>() == null) gameObject.AddComponent<RectangleMask>();
        if (caret == null)
        {
            var o = new GameObject("Caret", typeof(Rectangle)) { layer = gameObject.layer };
            // As a child of the label the caret slides along with the text.
            o.transform.SetParent(_label.transform, false);
            ((Rectangle)o.transform).Stretch();
            caret = o.AddComponent<TextCaret>();
            caret.field = this;
            caret.raycastTarget = false;
        }
        caret.enabled = true;
        blink = 0;
    }

    public override void LateUpdate()
    {
        // The caret is missing when there was no label at the time the field got the focus.
        if (!isFocused || caret == null) return;
        blink += Clock.unscaledDeltaTime;
        // Must come before TellPlace, which reads the label's position after sliding.
        ScrollToCaret();
        TellPlace();
        // While nobody types, only the blink phase changes this, so the mesh is rebuilt twice a
        // second and not on every frame.
        var look = (edited.text, edited.caret, edited.anchor, blink % (2 * BlinkTime) < BlinkTime);
        if (look == shownLook) return;
        shownLook = look;
        caret.SetVerticesDirty();
    }

    void TellPlace()
    {
        Rect at = _label.layout.CaretAt(edited.caret);
        Canvas canvas = _label.canvas;
        // Without a canvas, or with an overlay one, the conversion to the screen is done with no
        // camera.
        Camera camera = canvas is null || canvas.isOverlay ? null : canvas.worldCamera;
        Vector2 low = CanvasView.ToScreen(_label.transform.TransformPoint(at.min), camera), high = CanvasView.ToScreen(_label.transform.TransformPoint(at.max), camera);
        Input.caret = Rect.MinMax(low.x, low.y, high.x, high.y);
    }

    /// <summary>Text longer than the field slides, so that the caret stays in sight; at rest its beginning shows.</summary>
    void ScrollToCaret()
    {
        if (_label == null || _multiLine) return;
        Rectangle place = _label.rectangle;
        float width = place.rect.width, at = isFocused ? _label.layout.CaretAt(edited.caret).x - place.rect.xMin : 0;
        // Moves no further than needed to bring the caret inside. With width 100 and the caret at
        // 150, a slide of 0 becomes 53; going back to 40 then makes it 37.
        float wanted = Math.Clamp(slide, at - width + CaretWidth, MathF.Max(0, at - CaretWidth));
        if (!isFocused || _label.layout.size.x <= width) wanted = 0;
        if (wanted == slide) return;
        // Only the difference is applied, so a position given to the label from elsewhere is kept.
        place.anchoredPosition += new Vector2(slide - wanted, 0);
        slide = wanted;
    }
}
