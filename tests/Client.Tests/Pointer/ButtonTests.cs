/*
 * Checks the clickable widgets: when they report presses and clicks, and how their pictures, sizes
 * and states follow. Widget puts the component under test on an image in the middle of the canvas,
 * listeners write words into a shared list, and simulated pointer input drives it all. Heard
 * returns those words and empties the list, so each check sees only what came since the last one.
 */
using Engine.Testing;
using Ostrel.UI;

namespace Client.Tests.Pointer;

public sealed class ButtonTests : ScreenTest
{
    readonly List<string> heard = new();
    readonly Sprite on = Plain(), off = Plain();

    static Sprite Plain() => new(new Picture(4, 4), new Rect(0, 0, 4, 4), Vector2.zero);

    string Heard()
    {
        string all = string.Join(" ", heard);
        heard.Clear();
        return all;
    }

    T Widget<T>() where T : Component
    {
        T widget = Add<Image>("widget", canvas).gameObject.AddComponent<T>();
        // Only what was drawn can be hit.
        host.Step();
        return widget;
    }

    [Theory]
    [InlineData(1, 0, "single")]
    [InlineData(2, 0, "double")]
    [InlineData(3, 0, "double")]
    [InlineData(1, 1, "")]
    public void One_click_waits_for_a_second_one(int clicks, int button, string told)
    {
        // Three quick clicks count as one double click, and the third leaves no single click
        // behind. Button 1 is ignored.
        var widget = Widget<DoubleClickButton>();
        widget.onClick.AddListener(() => heard.Add("single"));
        widget.onDoubleClick.AddListener(() => heard.Add("double"));
        for (int i = 0; i < clicks; i++) Click(0, 0, button);
        // A single click may not be told yet, because a second could still follow; the twenty
        // frames below let that wait run out.
        Assert.NotEqual("single", string.Join(" ", heard));
        host.Step(20);
        Assert.Equal(told, Heard());
    }

    [Fact]
    public void A_press_is_followed_by_its_end_wherever_that_is()
    {
        var widget = Widget<PressButton>();
        widget.onPress.AddListener(() => heard.Add("press"));
        widget.onExit.AddListener(() => heard.Add("exit"));
        // The release happens 400 units away, off the widget, and still has to tell the exit.
        Drag(0, 0, 400, 0);
        Assert.Equal("press exit", Heard());
        widget.interactable = false;
        Click(0, 0);
        Assert.Equal("", Heard());

        widget.interactable = true;
        // The listener switches the widget off in the middle of a press. Its end is then not told,
        // and the widget must not be left in its pressed state once it is usable again.
        widget.onPress.AddListener(() => widget.interactable = false);
        Click(0, 0);
        widget.interactable = true;
        Assert.Equal(("press", Selectable.State.Highlighted), (Heard(), widget.currentState));
    }

    [Fact]
    public void Buttons_that_act_on_touch_show_their_pictures()
    {
        var select = Widget<SelectButton>();
        (select.selectedSprite, select.unSelectedSprite) = (on, off);
        select.onSelect.AddListener(() => heard.Add("on"));
        select.onUnSelect.AddListener(() => heard.Add("off"));
        for (int i = 0; i < 4; i++) Click(0, 0);
        Assert.Equal("on off on off", Heard());
        // The button starts unselected, so after an even number of clicks it is back at the off
        // picture.
        Assert.Equal(off, select.image.overrideSprite);

        // Both widgets would lie at the same place, so the first one has to go.
        select.gameObject.SetActive(false);
        var click = Widget<ClickButton>();
        click.onClick.AddListener(() => heard.Add("click"));
        // No release follows: this button tells its click on the press itself.
        Press(0, 0);
        Assert.Equal("click", Heard());
    }

    [Fact]
    public void Each_state_first_takes_back_the_last_one()
    {
        var button = Widget<StateButton>();
        (button.image.sprite, button.selectedSprite, button.blankOpacity, button.pressedSize) = (off, on, 0.25f, 0.5f);
        // State 0 only lowers the opacity and state 2 only swaps the picture, so each change has
        // to undo what the state before it did.
        button.SetState(0);
        Assert.Equal(0.25f, button.image.color.a);
        button.SetState(2);
        Assert.Equal((1f, on), (button.image.color.a, button.image.sprite));
        // The fraction is cut off, not rounded: 1.9 gives state 1, the normal one.
        button.SetState(1.9f);
        Assert.Equal((off, StateButton.State.Normal), (button.image.sprite, button.curState));

        button.onClick.AddListener(() => heard.Add("click"));
        Press(0, 0);
        Assert.Equal(0.5f, button.transform.localScale.x);
        Release(0, 0);
        Assert.Equal((1f, "click"), (button.transform.localScale.x, Heard()));
        var view = Add<ScrollView>("list", canvas);
        view.content = (Rectangle)button.transform;
        button.transform.SetParent(view.transform);
        // Inside a scroll view the movement belongs to the list: the button returns to full size
        // and tells no click.
        Drag(0, 0, 0, 200);
        Assert.Equal((1f, ""), (button.transform.localScale.x, Heard()));
    }

    [Fact]
    public void A_pressed_button_grows()
    {
        var scale = Widget<ButtonScale>();
        scale.gameObject.AddComponent<Button>();
        // The rate applies to the widget's own scale: 2 * 0.9 = 1.8. With a starting scale of 1, a
        // widget that forgot its own would go unnoticed.
        scale.transform.localScale = new Vector3(2, 2, 2);
        scale.SetScaleRate(0.9f);
        Press(0, 0);
        host.Step(20);
        Assert.Equal(1.8f, scale.transform.localScale.x, 0.001f);
        Release(0, 0);
        host.Step(20);
        Assert.Equal(2, scale.transform.localScale.x, 0.001f);
        // A short tap that closes its screen.
        Press(0, 0);
        host.Step(5);
        Release(0, 0);
        // Closing stops the movement halfway. The scale must go back to 2 at once, or the next
        // press would start from a wrong size.
        scale.gameObject.SetActive(false);
        host.Step(20);
        Assert.Equal(2, scale.transform.localScale.x, 0.001f);
    }

    [Fact]
    public void A_switch_waits_until_its_change_is_confirmed()
    {
        var toggle = Widget<PreHeatToggle>();
        toggle.graphic = Add<Image>("mark", toggle);
        toggle.graphic.raycastTarget = false;
        toggle.onValueWillChanged.AddListener(value => heard.Add("will be " + value));
        // Without a knob the assignment has no effect and tells nothing, as the single entry heard
        // after the click below shows.
        toggle.isOn = true;
        Assert.False(toggle.isOn, "there is no knob yet");
        toggle.switchImage = Add<Image>("knob", toggle);
        toggle.PlayEffect(true);
        host.Step();
        Assert.Equal(0, toggle.graphic.renderedColor.a);
        // A click only announces the wanted value; isOn changes when other code assigns it.
        Click(0, 0);
        Assert.Equal(("will be True", false), (Heard(), toggle.isOn));
        toggle.isOn = true;
        // Assigning the same value again must neither move the knob further nor upset the fade
        // that has just begun.
        toggle.isOn = true;
        Assert.Equal(37, toggle.switchImage.transform.localPosition.x, 0.01f);
        host.Step(3);
        Assert.InRange(toggle.graphic.renderedColor.a, 0.2f, 0.8f);
        host.Step(6);
        Assert.Equal(1, toggle.graphic.renderedColor.a);
        // Without a transition, mark and knob reach their end in the same call, with no frame in
        // between.
        toggle.toggleTransition = PreHeatToggle.ToggleTransition.None;
        toggle.isOn = false;
        Assert.Equal((0f, 0f), (toggle.graphic.renderedColor.a, toggle.switchImage.transform.localPosition.x));
    }
}
