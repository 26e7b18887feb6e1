/*
 * Checks buttons, toggles, sliders, scroll views and scrollbars through the pointer, the keyboard
 * and their properties. A test builds a widget from images, steps the host so that it is laid out
 * and can be hit, then sends input and compares states, values and the events told. Pointer
 * positions count from the canvas centre, while injected events use screen positions with that
 * centre at 540,960. MakeSlider and MakeList build the shared set-ups.
 */
namespace Engine.Tests;

public class WidgetTests : PointerTest
{
    [Fact]
    public void ButtonsClickAndShowTheirState()
    {
        Button button = Add<Image>("button", canvas).gameObject.AddComponent<Button>();
        int clicks = 0;
        button.onClick.AddListener(() => clicks++);
        host.Step();
        Press(0, 0);
        Assert.Equal(Selectable.State.Pressed, button.currentState);
        // The state changes at once, but the colour fades, so it needs time before it can be
        // compared.
        host.StepSeconds(0.1);
        Assert.Equal(button.colors.pressed, button.image.renderedColor);
        Release(0, 0);
        Assert.Equal(1, clicks);
        Assert.Equal(button.gameObject, events.selected);
        // Only the main button clicks; button 1 must leave the count alone.
        Click(0, 0, button: 1);
        Assert.Equal(1, clicks);
        // Return goes to the selected object, which the earlier click made this button.
        Input.Inject(new(InputEvent.Kind.KeyDown, code: (int)Key.Return));
        host.Step();
        Assert.Equal(2, clicks);

        var group = canvas.gameObject.AddComponent<CanvasGroup>();
        group.interactable = false;
        // The group above disables the button at once, without a step and without touching the
        // button's own interactable.
        Assert.Equal(Selectable.State.Disabled, button.currentState);
        Click(0, 0);
        group.interactable = true;
        button.interactable = false;
        Click(0, 0);
        Assert.Equal(2, clicks);
        button.interactable = true;
        // A click on empty ground takes the selection away.
        Click(0, 400);
        Assert.Null(events.selected);
    }

    [Fact]
    public void AButtonThatSteersAnswersTheTouchAndNotItsEnd()
    {
        Button button = Add<Image>("button", canvas).gameObject.AddComponent<Button>();
        button.clicksOnTouch = true;
        int clicks = 0;
        button.onClick.AddListener(() => clicks++);
        host.Step();
        Press(0, 0);
        Assert.Equal(1, clicks);
        Release(0, 0);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void TwoFingersPressTwoSuchButtonsAtOnce()
    {
        var clicks = new int[3];
        for (int i = 0; i < 3; i++)
        {
            // The listener must capture a copy: i is shared by the whole loop and would be 3 by
            // the time of a click.
            int own = i;
            Button button = Add<Image>("button" + i, canvas, i * 200).gameObject.AddComponent<Button>();
            button.clicksOnTouch = i < 2;
            button.onClick.AddListener(() => clicks[own]++);
        }
        host.Step();
        // The first finger arrives as Press, the others as FingerDown with their number. No finger
        // is lifted, so the third button, which waits for the release, stays at 0.
        Input.Inject(new(InputEvent.Kind.Press, new(540, 960)));
        Input.Inject(new(InputEvent.Kind.FingerDown, new(740, 960), 1));
        Input.Inject(new(InputEvent.Kind.FingerDown, new(940, 960), 2));
        host.Step(3);
        Assert.Equal([1, 1, 0], clicks);
    }

    [Fact]
    public void AGroupKeepsOneToggleOn()
    {
        var group = canvas.gameObject.AddComponent<ToggleGroup>();
        var log = new List<string>();
        Toggle[] toggles = Enumerable.Range(0, 3).Select(i =>
        {
            Toggle toggle = Add<Image>("t" + i, canvas, i * 200).gameObject.AddComponent<Toggle>();
            toggle.mark = Add<Image>("mark", toggle);
            toggle.group = group;
            toggle.onValueChanged.AddListener(on => log.Add(i + (on ? "+" : "-")));
            return toggle;
        }).ToArray();
        // With no toggle on, the group switches on the first by itself, which logs "0+".
        host.Step(2);
        Assert.Equal(toggles[0], group.active);
        Click(200, 0);
        Click(200, 0);
        // The old toggle goes off before the new one goes on, and the second click on the active
        // toggle changes nothing.
        Assert.Equal("0+ 0- 1+", string.Join(" ", log));
        host.StepSeconds(0.2);
        Assert.Equal([0, 1, 0], toggles.Select(t => t.mark.renderedColor.a));
        toggles[1].isOn = false;
        // The group refuses to lose its last active toggle until allowNone is set.
        Assert.True(toggles[1].isOn);
        group.allowNone = true;
        toggles[1].SetSilently(false);
        Assert.Null(group.active);
        Assert.Equal(3, log.Count);
    }

    Slider MakeSlider()
    {
        Slider slider = Add<Image>("slider", canvas, 0, 0, 200, 20).gameObject.AddComponent<Slider>();
        slider.fill = Add<Image>("fill", slider).rectangle;
        slider.handle = Add<Image>("handle", slider, 0, 0, 20, 0).rectangle;
        // The slider moves the fill's anchors; with no extra size the fill is exactly as wide as
        // its share of the slider.
        slider.fill.sizeDelta = Vector2.zero;
        return slider;
    }

    [Fact]
    public void SlidersFollowThePointer()
    {
        Slider slider = MakeSlider();
        (slider.minValue, slider.maxValue) = (10, 20);
        var values = new List<float>();
        slider.onValueChanged.AddListener(values.Add);
        host.Step();
        Press(50, 0);
        // 50 from the centre is 150 of 200 along the slider, so 10 + 0.75 * 10 = 17.5, and the
        // fill is 150 wide.
        Assert.Equal(17.5f, slider.value, 3);
        Assert.Equal(150, slider.fill.rect.width, 3);
        // Past the end the value stops at 20.
        Point(500, 0);
        Release(500, 0);
        // Held beside its middle, the knob does not jump.
        Press(95, 0);
        // The knob's middle is at 100, and the press at 95 keeps that distance of 5. Moving to 45
        // therefore puts the middle at 50, which is 17.5 again.
        Assert.Equal([17.5f, 20], values);
        Point(45, 0);
        Assert.Equal(17.5f, slider.value, 3);
        slider.wholeNumbers = true;
        Assert.Equal(18, slider.value);
        slider.SetSilently(12.2f);
        Assert.Equal(12, slider.value);
        slider.direction = Direction.RightToLeft;
        // 12 lies 0.2 along the range, which is 0.8 from the left when the direction is reversed.
        Assert.Equal(0.8f, slider.handle.anchorMin.x, 4);
        // 17.5, 20, 17.5 and the rounding to 18 were told; SetSilently and the new direction were
        // not.
        Assert.Equal(4, values.Count);
    }

    ScrollView MakeList(ScrollView.MovementType movement, float height = 1000)
    {
        ScrollView list = Add<Image>("list", canvas, 0, 0, 400, 400).gameObject.AddComponent<ScrollView>();
        list.movementType = movement;
        list.horizontal = false;
        list.content = Add<Rectangle>("content", list, 0, 0, 400, height);
        // Anchor and pivot at the top make y = 0 the start of the list; y grows as the list
        // scrolls towards its end.
        list.content.anchorMin = list.content.anchorMax = list.content.pivot = new Vector2(0.5f, 1);
        list.content.anchoredPosition = Vector2.zero;
        host.Step();
        return list;
    }

    [Fact]
    public void PulledContentResistsAndSpringsBack()
    {
        ScrollView list = MakeList(ScrollView.MovementType.Elastic);
        Assert.Equal(1, list.verticalNormalizedPosition);
        Press(0, 0);
        Point(0, -11); // The drag begins here.
        Point(0, -111);
        // The pull counts from where the drag began, so it is 100, and the content gives way by
        // less than half of it.
        Assert.Equal(-48.4f, list.content.anchoredPosition.y, 1);
        Release(0, -100);
        host.StepSeconds(1);
        Assert.Equal(0, list.content.anchoredPosition.y, 1);
        Assert.Equal(Vector2.zero, list.velocity);
    }

    [Fact]
    public void FlickedContentGlidesAndStopsAtTheEnd()
    {
        ScrollView list = MakeList(ScrollView.MovementType.Clamped, 100000);
        list.velocity = new Vector2(0, 1000);
        host.StepSeconds(1);
        // In one second the speed falls to 0.135 of what it was; the content is long enough that
        // no end stops it.
        Assert.Equal(135, list.velocity.y, 0);
        list.velocity = new Vector2(0, -100000);
        host.StepSeconds(1);
        Assert.Equal(0, list.content.anchoredPosition.y, 2);
        Drag(0, 0, 0, -100);
        Assert.Equal(0, list.content.anchoredPosition.y, 2);
        // The pointer is still over the list after the drag; two notches down move the content by
        // 200.
        Input.Inject(new(InputEvent.Kind.Wheel, new Vector2(0, -2)));
        host.Step();
        Assert.Equal(200, list.content.anchoredPosition.y, 2);
    }

    [Fact]
    public void ScrollbarsFollowAndLead()
    {
        ScrollView list = MakeList(ScrollView.MovementType.Elastic, 800);
        Scrollbar bar = Add<Image>("bar", list, 190, 0, 20, 400).gameObject.AddComponent<Scrollbar>();
        bar.direction = Direction.BottomToTop;
        bar.handle = Add<Image>("handle", bar).rectangle;
        bar.handle.sizeDelta = Vector2.zero;
        list.verticalScrollbar = bar;
        list.verticalScrollbarVisibility = ScrollView.ScrollbarVisibility.AutoHide;
        var told = new List<Vector2>();
        list.onValueChanged.AddListener(told.Add);
        host.Step(2);
        // 400 of 800 are visible, so the handle takes half of the bar.
        Assert.Equal(0.5f, bar.size);
        Assert.Equal(1, bar.value);
        list.verticalNormalizedPosition = 0.25f;
        host.Step();
        Assert.Equal(0.25f, bar.value, 3);
        Assert.Equal(0.25f, told[^1].y, 3);
        // The handle is 200 high and has 200 to travel. At 0.25 its middle is at -50, so dragging
        // it by 100 adds 0.5.
        Drag(190, -50, 190, 50);
        host.Step();
        Assert.Equal(0.75f, list.verticalNormalizedPosition, 3);
        int calls = told.Count;
        host.Step(10);
        // List and bar set each other's values; once they agree, neither may go on telling.
        Assert.Equal(calls, told.Count);
        list.content.sizeDelta = new Vector2(400, 300);
        host.Step(2);
        // Content of 300 fits into 400, so there is nothing to scroll and the bar is switched off.
        Assert.False(bar.gameObject.activeSelf);
    }
}
