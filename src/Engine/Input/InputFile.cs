using System.Globalization;

namespace Engine;

/// <summary>
/// Input as text, one event a line: the frame, counted from 1, what happens, and its values. "#" begins a comment.
/// <code>
/// 10 tap 270 480
/// 20 touch 100 700        a finger goes down
/// 50 drag 400 700         it has glided here since the line before
/// 51 lift
/// 60 touch 200 480 340 480   two fingers
/// 80 drag 50 480 490 480     both glide
/// 81 lift                    both
/// 85 shake                the phone
/// 90 shot far/end.png     saves the frame's picture
/// 99 quit
/// </code>
/// Those positions are measured in a saved picture (<see cref="Input.measured"/>), from its upper left corner. What a
/// window tells is written in the screen's pixels, from the lower left corner:
/// <code>
/// 10 press 540 960        (or: press 540 960 right)
/// 12 move 600 960
/// 15 release 600 960
/// 20 wheel 1
/// 30 key Escape
/// 31 keyup Escape
/// 40 text hello
/// 45 finger 540 960 1     (also: fingermove, fingerup) a further finger and its number
/// 50 blur                 (also: focus, minimize, restore)
/// </code>
/// </summary>
sealed class InputFile
{
    // In the order of InputEvent.Kind.
    static readonly string[] words = ["move", "press", "release", "wheel", "key", "keyup", "text", "blur", "focus", "minimize", "restore", "shot", "quit", "finger", "fingermove", "fingerup", "shake"];
    static readonly string[] buttons = ["left", "right", "middle"];

    readonly List<(int frame, InputEvent what)> read = new();
    int last;
    Vector2 finger, second;
    bool hasSecond;

    /// <summary>Reads line by line, as far as it is asked.</summary>
    /// <param name="lines">The text.</param>
    /// <param name="name">What errors call it.</param>
    /// <param name="refused">Hears of a wrong line, which is left out then. Null: it throws.</param>
    public static IEnumerable<(int frame, InputEvent what)> Read(IEnumerable<string> lines, string name, Action<string> refused = null)
    {
        var file = new InputFile();
        int number = 0;
        foreach (string given in lines)
        {
            number++;
            string line = given.Trim();
            if (line.Length == 0 || line[0] == '#') continue;
            file.read.Clear();
            try { file.Take(line); }
            catch (FormatException e)
            {
                string message = name + ":" + number + ": " + e.Message;
                if (refused is null) throw new FormatException(message, e);
                refused(message);
                continue;
            }
            foreach ((int, InputEvent) one in file.read) yield return one;
        }
    }

    void Take(string line)
    {
        string[] parts = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (!int.TryParse(parts[0], out int frame) || parts.Length < 2) throw new FormatException("a line reads like: 12 tap 270 480");
        if (frame < last) throw new FormatException("frame " + frame + " comes after frame " + last + "; frames only go up");
        if (!TakeFinger(frame, parts)) read.Add((frame, Parse(line, parts)));
        last = frame;
    }

    /// <summary>The lines that a person writes who looks at a picture.</summary>
    bool TakeFinger(int frame, string[] parts)
    {
        void Add(InputEvent.Kind kind) => read.Add((frame, new InputEvent(kind, finger)));
        switch (parts[1])
        {
            case "tap":
                finger = Measured(parts, 2);
                Add(InputEvent.Kind.Press);
                Add(InputEvent.Kind.Release);
                return true;
            case "touch":
                finger = Measured(parts, 2);
                Add(InputEvent.Kind.Press);
                if (parts.Length <= 4) return true;
                second = Measured(parts, 4);
                hasSecond = true;
                read.Add((frame, new InputEvent(InputEvent.Kind.FingerDown, second, 1)));
                return true;
            case "drag":
                Vector2 from = finger, to = Measured(parts, 2), secondFrom = second, secondTo = parts.Length > 4 ? Measured(parts, 4) : second;
                if (parts.Length > 4 && !hasSecond) throw new FormatException("there is no second finger to drag; put it down like: touch 200 480 340 480");
                for (int at = Math.Min(last + 1, frame); at <= frame; at++)
                {
                    float way = at == frame ? 1 : (at - last) / (float)(frame - last);
                    read.Add((at, new InputEvent(InputEvent.Kind.Move, finger = Vector2.Lerp(from, to, way))));
                    if (parts.Length > 4) read.Add((at, new InputEvent(InputEvent.Kind.FingerMove, second = Vector2.Lerp(secondFrom, secondTo, way), 1)));
                }
                return true;
            case "lift":
                Add(InputEvent.Kind.Release);
                if (hasSecond) read.Add((frame, new InputEvent(InputEvent.Kind.FingerUp, second, 1)));
                hasSecond = false;
                return true;
            default:
                return false;
        }
    }

    static float Number(string[] parts, int at) =>
        at < parts.Length && float.TryParse(parts[at], NumberStyles.Float, CultureInfo.InvariantCulture, out float v) ? v
            : throw new FormatException("'" + parts[1] + "' needs a number at place " + (at + 1));

    /// <summary>The middle of a saved picture's pixel, on the screen.</summary>
    static Vector2 Measured(string[] parts, int first)
    {
        (float x, float y) = (Number(parts, first), Number(parts, first + 1));
        if (x < 0 || y < 0 || x >= Input.measured.x || y >= Input.measured.y)
            throw new FormatException("'" + parts[1] + " " + parts[first] + " " + parts[first + 1] + "' lies outside the picture, which has " + Input.measured.x + " x " + Input.measured.y + " pixels");
        return new Vector2((x + 0.5f) * Screen.width / Input.measured.x, (Input.measured.y - y - 0.5f) * Screen.height / Input.measured.y);
    }

    static InputEvent Parse(string line, string[] parts)
    {
        var kind = (InputEvent.Kind)Array.IndexOf(words, parts[1]);
        string Rest() => line[(line.IndexOf(parts[1], StringComparison.Ordinal) + parts[1].Length)..].TrimStart();
        switch (kind)
        {
            case InputEvent.Kind.Move or InputEvent.Kind.Press or InputEvent.Kind.Release:
                int button = parts.Length > 4 ? Array.IndexOf(buttons, parts[4]) : 0;
                if (button < 0) throw new FormatException("'" + parts[4] + "' is no button; write left, right or middle");
                return new InputEvent(kind, new Vector2(Number(parts, 2), Number(parts, 3)), button);
            case InputEvent.Kind.FingerDown or InputEvent.Kind.FingerMove or InputEvent.Kind.FingerUp:
                float number = Number(parts, 4);
                if (number is < 1 or >= Input.MostFingers) throw new FormatException("a further finger has a number from 1 to " + (Input.MostFingers - 1));
                return new InputEvent(kind, new Vector2(Number(parts, 2), Number(parts, 3)), (int)number);
            case InputEvent.Kind.Shake:
                return new InputEvent(kind, new Vector2(parts.Length > 2 ? Number(parts, 2) : Input.ShakeStrength, 0));
            case InputEvent.Kind.Wheel:
                return new InputEvent(kind, new Vector2(parts.Length > 3 ? Number(parts, 3) : 0, Number(parts, 2)));
            case InputEvent.Kind.KeyDown or InputEvent.Kind.KeyUp:
                if (parts.Length < 3 || !Enum.TryParse(parts[2], out Key key)) throw new FormatException("'" + line + "' names no key; write it like Escape, A or F1");
                return new InputEvent(kind, default, (int)key);
            case InputEvent.Kind.Text:
                return new InputEvent(kind, text: Rest());
            case InputEvent.Kind.Shot:
                if (parts.Length < 3) throw new FormatException("'shot' needs a file, like: " + line + " now.png");
                return new InputEvent(kind, text: Rest());
            case < 0:
                throw new FormatException("'" + parts[1] + "' is no input; write tap, touch, drag, lift, " + string.Join(", ", words));
            default:
                return new InputEvent(kind);
        }
    }

    public static string Line(int frame, InputEvent e)
    {
        string place = " " + e.position.x + " " + e.position.y;
        string values = e.kind switch
        {
            InputEvent.Kind.Move => place,
            InputEvent.Kind.Press or InputEvent.Kind.Release => e.code == 0 ? place : place + " " + buttons[e.code],
            InputEvent.Kind.FingerDown or InputEvent.Kind.FingerMove or InputEvent.Kind.FingerUp => place + " " + e.code,
            InputEvent.Kind.Shake => " " + e.position.x,
            InputEvent.Kind.Wheel => " " + e.position.y + " " + e.position.x,
            InputEvent.Kind.KeyDown or InputEvent.Kind.KeyUp => " " + (Key)e.code,
            InputEvent.Kind.Text => " " + e.text,
            _ => "",
        };
        return frame + " " + words[(int)e.kind] + values;
    }
}
