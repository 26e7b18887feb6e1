namespace Engine;

public static partial class Input
{
    /// <summary>Fingers that are told apart. The first is the pointer.</summary>
    internal const int MostFingers = 10;

    const float LeastSpread = 60, FirstSpread = 260, SpreadPerNotch = 60, SpreadPerFrame = 15;

    static readonly Finger[] more = new Finger[MostFingers];
    static readonly List<Touch> touchesNow = new();

    // The second finger of a hand that has a mouse: how far the wheel has moved it from the first, and shall.
    static float spread, wantedSpread;
    static bool isLent;

    public static int touchCount => isKept ? 0 : touchesNow.Count;

    public static Touch GetTouch(int index) =>
        index >= 0 && index < touchCount ? touchesNow[index]
            : throw new ArgumentOutOfRangeException(nameof(index), index, "There are " + touchCount + " touches");

    public static Touch[] touches => isKept ? [] : touchesNow.ToArray();

    static bool TakeFinger(InputEvent e)
    {
        ref Finger finger = ref more[e.code];
        switch (e.kind)
        {
            case InputEvent.Kind.FingerDown:
                if (finger.up || finger.down) return false;
                if (!finger.held && InPicture(e.position)) finger.Press(e.position);
                break;
            case InputEvent.Kind.FingerMove:
                if ((finger.down || finger.up) && e.position != finger.position) return false;
                finger.position = e.position;
                break;
            default:
                if (finger.down) return false;
                if (finger.held) finger.Release();
                break;
        }
        return true;
    }

    /// <summary>A mouse has one finger. While it presses, Shift lends a second on the other side of the middle, and so does the wheel, further away with each notch.</summary>
    static void LendFinger()
    {
        if (!held[0] || !_multiTouch) spread = wantedSpread = 0;
        else if (mouseScroll.y != 0)
        {
            if (spread == 0) spread = wantedSpread = FirstSpread;
            wantedSpread = Math.Max(LeastSpread, wantedSpread + mouseScroll.y * SpreadPerNotch);
            mouseScroll = Vector2.zero;
        }
        bool isMirrored = textField is null && (keysHeld.Contains(Key.LeftShift) || keysHeld.Contains(Key.RightShift));
        ref Finger second = ref more[1];
        if (held[0] && _multiTouch && (isMirrored || spread > 0))
        {
            var middle = new Vector2(Screen.width / 2f, Screen.height / 2f);
            Vector2 place = isMirrored ? middle * 2 - mousePosition : mousePosition + new Vector2(mousePosition.x < middle.x ? spread : -spread, 0);
            if (isLent) second.position = place;
            else if (!second.isSeen)
            {
                second.Press(place);
                isLent = true;
            }
            // After the finger went down, so that its whole way is told.
            spread = Maths.MoveTowards(spread, wantedSpread, SpreadPerFrame);
        }
        else if (isLent)
        {
            second.Release();
            isLent = false;
        }
    }

    static void TellTouches()
    {
        touchesNow.Clear();
        var first = new Finger { held = held[0], down = down[0], up = up[0], position = mousePosition, last = down[0] ? mousePosition : lastPosition };
        if (first.isSeen) touchesNow.Add(first.Tell(0, canceled));
        for (int id = 1; id < MostFingers && _multiTouch; id++)
            if (more[id].isSeen) touchesNow.Add(more[id].Tell(id, canceled));
    }

    static void ResetTouches()
    {
        Array.Clear(more);
        touchesNow.Clear();
        spread = wantedSpread = 0;
        isLent = false;
    }
}
