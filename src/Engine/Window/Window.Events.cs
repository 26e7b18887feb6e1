/*
 * Empties SDL's event queue and turns what matters into InputEvents for Input. The host calls
 * TakeEvents before it prepares and runs a frame; Take sorts by type, and Tell or Input.Inject
 * hands the result on. Mouse and finger places go through fit, so the rest of the engine sees
 * pixels of the picture, not points of the window. Between calls the fingers array remembers which
 * system finger has which number.
 */
using SDL;
using static SDL.SDL3;

namespace Engine;

public sealed unsafe partial class Window
{
    /// <summary>The system's names for the fingers on the screen; 0 is nobody.</summary>
    readonly ulong[] fingers = new ulong[Input.MostFingers];

    /// <summary>Passes on what happened since the last call: every press, also one that ended already.</summary>
    /// <param name="heard">False: nothing but the wish to close the window.</param>
    internal void TakeEvents(bool heard)
    {
        SDL_Event e;
        // Unheard events are still taken out of the queue and dropped, so they do not turn up
        // later when somebody listens again.
        while (SDL_PollEvent(&e))
            if (heard || e.Type is SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED) Take(e);
    }

    void Take(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                Application.quitAsked = true;
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Tell(InputEvent.Kind.Move, fit.ToPicture(e.motion.x, e.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN:
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                // Button gives -1 for the side buttons and others, and those are dropped here.
                if (Button(e.button.button) is >= 0 and var button)
                    Tell(e.button.down ? InputEvent.Kind.Press : InputEvent.Kind.Release, fit.ToPicture(e.button.x, e.button.y), button);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                // SDL turns the values round when the system scrolls the flipped way; -1 turns
                // them back. The position of a Wheel event thus holds the amount scrolled, not a
                // place.
                float sign = e.wheel.direction == SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED ? -1 : 1;
                Tell(InputEvent.Kind.Wheel, new Vector2(e.wheel.x, e.wheel.y) * sign);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN or SDL_EventType.SDL_EVENT_FINGER_MOTION or SDL_EventType.SDL_EVENT_FINGER_UP or SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                TakeFinger(e.tfinger, e.Type);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
            case SDL_EventType.SDL_EVENT_KEY_UP:
                TakeKey(e.key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Input.Inject(new InputEvent(InputEvent.Kind.Text, text: e.text.GetText()));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST: Tell(InputEvent.Kind.FocusLost); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED: Tell(InputEvent.Kind.FocusGained); break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED: Tell(InputEvent.Kind.Minimized); break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED: Tell(InputEvent.Kind.Restored); break;
        }
    }

    static void Tell(InputEvent.Kind kind, Vector2 position = default, int code = 0) => Input.Inject(new InputEvent(kind, position, code));

    /// <summary>The first finger is the pointer. A lifted one's number is free for the next, as phones do it.</summary>
    void TakeFinger(in SDL_TouchFingerEvent e, SDL_EventType type)
    {
        bool isDown = type == SDL_EventType.SDL_EVENT_FINGER_DOWN, isMove = type == SDL_EventType.SDL_EVENT_FINGER_MOTION;
        // A new finger takes the first free number, a known one is found by its id. With A on 0
        // and B on 1, lifting A frees 0: the next finger becomes the pointer, while B stays 1.
        int number = Array.IndexOf(fingers, isDown ? 0 : (ulong)e.fingerID);
        // With no number free a new finger is ignored, and so are its moves and its lifting as
        // long as its id is not in the array.
        if (number < 0) return;
        fingers[number] = isDown || isMove ? (ulong)e.fingerID : 0;
        // SDL gives fingers as shares of the window from 0 to 1, but ToPicture wants points: 0.5
        // in a window 400 wide is 200.
        Vector2 place = fit.ToPicture(e.x * size.x, e.y * size.y);
        // A cancelled finger ends like a lifted one, so no press stays open.
        if (number > 0) Tell(isDown ? InputEvent.Kind.FingerDown : isMove ? InputEvent.Kind.FingerMove : InputEvent.Kind.FingerUp, place, number);
        else Tell(isDown ? InputEvent.Kind.Press : isMove ? InputEvent.Kind.Move : InputEvent.Kind.Release, place);
    }

    /// <summary>The system counts left, middle, right from 1; we count left, right, middle from 0.</summary>
    static int Button(byte button) => button switch { 1 => 0, 3 => 1, 2 => 2, _ => -1 };

    void TakeKey(in SDL_KeyboardEvent e)
    {
        bool alt = (e.mod & SDL_Keymod.SDL_KMOD_ALT) != 0;
        // Repeats are left out, or holding the keys would switch back and forth. This sets the
        // wish; Prepare applies it to the window.
        if (e.down && !e.repeat && (e.key == SDL_Keycode.SDLK_F11 || (alt && e.key == SDL_Keycode.SDLK_RETURN)))
        {
            Screen.fullScreen = !Screen.fullScreen;
            return;
        }
        Key key = Name(e.key);
        if (key != Key.None) Tell(e.down ? InputEvent.Kind.KeyDown : InputEvent.Kind.KeyUp, default, (int)key);
    }

    /// <summary>
    /// Keys without a match become None, which TakeKey drops. F keys are counted from F1, so F3 is
    /// Key.F1 + 2; this needs F1 to F12 to follow each other in Key.
    /// </summary>
    static Key Name(SDL_Keycode key) => key switch
    {
        // Characters have the same numbers on both sides.
        > 0 and < (SDL_Keycode)128 => (Key)key,
        SDL_Keycode.SDLK_KP_ENTER => Key.Return,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_INSERT => Key.Insert,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_PAGEUP => Key.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => Key.PageDown,
        >= SDL_Keycode.SDLK_F1 and <= SDL_Keycode.SDLK_F12 => Key.F1 + (int)(key - SDL_Keycode.SDLK_F1),
        SDL_Keycode.SDLK_RSHIFT => Key.RightShift,
        SDL_Keycode.SDLK_LSHIFT => Key.LeftShift,
        SDL_Keycode.SDLK_RCTRL => Key.RightControl,
        SDL_Keycode.SDLK_LCTRL => Key.LeftControl,
        SDL_Keycode.SDLK_RALT => Key.RightAlt,
        SDL_Keycode.SDLK_LALT => Key.LeftAlt,
        _ => Key.None,
    };
}
