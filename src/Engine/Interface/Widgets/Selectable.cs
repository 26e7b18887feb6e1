/*
 * Turns pointer, selection and canvas group events into one visible state for a widget. The event
 * methods only set flags and call Refresh; currentState weighs the flags against each other, and
 * ShowState puts the result on screen by colour, picture or animator trigger. Enabling reads the
 * selection and the groups anew, since neither is followed by the flags while the widget is off.
 * Derived widgets build on this by overriding the event methods and calling the base ones, which
 * keep the flags right.
 */
using System.Collections;

namespace Engine;

/// <summary>What all widgets have in common: they can be switched off, and show what the pointer does with them.</summary>
public class Selectable : Component, IClipTarget
{
    public enum State { Normal, Highlighted, Pressed, Selected, Disabled }

    public enum Transition
    {
        None,
        /// <summary>The target graphic takes the state's colour.</summary>
        Color,
        /// <summary>The target image shows the state's picture.</summary>
        Sprite,
        /// <summary>The animator on this object gets a trigger with the state's name.</summary>
        Animation,
    }

    [Stored("interactable")] bool _interactable = true;
    [Stored("targetGraphic")] Graphic _targetGraphic;
    [Stored("transition")] Transition _transition = Transition.Color;
    [Stored("colors")] ColorStates _colors = new();
    [Stored("sprites")] SpriteStates _sprites = new();

    /// <summary>
    /// The state is worked out from these alone, together with _interactable. The last one holds
    /// the canvas groups' latest answer, so that asking for the state needs no walk up the
    /// hierarchy.
    /// </summary>
    bool inside, down, chosen, allowed = true;

    public bool interactable
    {
        get => _interactable;
        set
        {
            if (_interactable == value) return;
            _interactable = value;
            // A widget that no longer works must not go on receiving keys, so it gives up the
            // selection first.
            if (!value && EventSystem.current is { } system && system.selected == gameObject) system.Select(null);
            Refresh();
        }
    }

    /// <summary>What shows the states; without it, the graphic on this object.</summary>
    public Graphic targetGraphic
    {
        // What the search finds is kept in the field, so it is repeated only while there is no
        // graphic.
        get => _targetGraphic != null ? _targetGraphic : _targetGraphic = GetComponent<Graphic>();
        set { _targetGraphic = value; Refresh(); }
    }

    public Image image { get => targetGraphic as Image; set => targetGraphic = value; }

    public Transition transition { get => _transition; set { _transition = value; Refresh(); } }
    public ColorStates colors { get => _colors; set { _colors = value; Refresh(); } }
    public SpriteStates sprites { get => _sprites; set { _sprites = value; Refresh(); } }

    /// <summary>Whether it works: it is switched on itself, and all canvas groups above allow it.</summary>
    public virtual bool IsInteractable() => _interactable && allowed;

    public bool IsActive() => isActiveAndEnabled;

    /// <summary>
    /// The first match wins. Pressed and then left with the button held, a chosen widget shows
    /// Selected, and Pressed again when the pointer returns, because down outlasts the leaving.
    /// </summary>
    public State currentState =>
        !IsInteractable() ? State.Disabled
        : down && inside ? State.Pressed
        : inside ? State.Highlighted
        : chosen ? State.Selected
        : State.Normal;

    public override void OnEnable()
    {
        allowed = CanvasGroup.Allow(transform);
        chosen = EventSystem.current is { } system && system.selected == gameObject;
        ShowState(currentState, true);
    }

    public override void OnDisable()
    {
        // Cleared because a release or exit might not arrive while disabled, and the widget would
        // come back looking held. Normal is passed directly, as currentState could still say
        // Disabled.
        inside = down = chosen = false;
        ShowState(State.Normal, true);
    }

    public override void OnCanvasGroupChanged() => Allow();
    public override void OnTransformParentChanged() => Allow();

    void Allow()
    {
        bool now = CanvasGroup.Allow(transform);
        // Without a change nothing is shown again, so a running fade is not started anew.
        if (now == allowed) return;
        allowed = now;
        Refresh();
    }

    /// <summary>
    /// An animation writes the fields without their setters, so the state is shown again here.
    /// </summary>
    public virtual void OnDidApplyAnimationProperties() => ShowState(currentState, true);

    protected void Refresh()
    {
        if (live) ShowState(currentState, false);
    }

    /// <summary>Shows a state, at once or fading.</summary>
    protected virtual void ShowState(State state, bool instant)
    {
        Graphic target = targetGraphic;
        switch (_transition)
        {
            case Transition.Color when target != null:
                Color color = _colors.Of(state);
                // The multiplier brightens but leaves the opacity: 0.4 grey with alpha 0.5 and
                // multiplier 2 becomes 0.8 grey, alpha still 0.5.
                target.CrossFadeColor(new Color(color.r * _colors.multiplier, color.g * _colors.multiplier, color.b * _colors.multiplier, color.a), instant ? 0 : _colors.fadeDuration);
                break;
            case Transition.Sprite when target is Image shown:
                shown.overrideSprite = _sprites.Of(state);
                break;
            case Transition.Animation when GetComponent<Animator>() is { } animator && animator.isActiveAndEnabled:
                // A trigger not yet used up could fire after the new one, so all are cleared
                // first. The loop relies on Normal being the first state and Disabled the last.
                for (State other = State.Normal; other <= State.Disabled; other++) animator.ResetTrigger(other.ToString());
                animator.SetTrigger(state.ToString());
                break;
        }
    }

    /// <summary>Looks pressed for a moment, for presses that come from the keyboard.</summary>
    protected void FlashPressed()
    {
        ShowState(State.Pressed, false);
        StartTask(ReturnFromFlash());
    }

    IEnumerator ReturnFromFlash()
    {
        // Counts unscaled time, so it also ends while the game is paused. With a duration of 0.1
        // and frames of 0.03 it waits four frames.
        for (float passed = 0; passed < _colors.fadeDuration; passed += Clock.unscaledDeltaTime) yield return null;
        // Asked only now, so that whatever happened during the flash counts.
        ShowState(currentState, false);
    }

    /// <summary>Makes it the object that keys go to.</summary>
    public virtual void Select()
    {
        if (EventSystem.current is { } system) system.Select(gameObject);
    }

    public override void OnPointerDown(PointerEvent e)
    {
        if (e.button != PointerEvent.Button.Left) return;
        if (IsInteractable()) Select();
        // Set even when the widget is switched off; currentState then still says Disabled, but
        // shows the press if it is switched on while held.
        down = true;
        Refresh();
    }

    public override void OnPointerUp(PointerEvent e)
    {
        if (e.button != PointerEvent.Button.Left) return;
        down = false;
        Refresh();
    }

    public override void OnPointerEnter(PointerEvent e) { inside = true; Refresh(); }
    public override void OnPointerExit(PointerEvent e) { inside = false; Refresh(); }
    public override void OnSelect(InterfaceEvent e) { chosen = true; Refresh(); }
    public override void OnDeselect(InterfaceEvent e) { chosen = false; Refresh(); }
}
