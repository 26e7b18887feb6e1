using System.Globalization;
using System.IO;

namespace Engine;

/// <summary>
/// Input as text, one event a line: the frame, counted from 1, what happens, and its values. "#" begins a comment.
/// <code>
/// 10 press 540 960        (or: press 540 960 right)
/// 12 move 600 960
/// 15 release 600 960
/// 20 wheel 1
/// 30 key Escape
/// 31 keyup Escape
/// 40 text hello
/// 50 blur                 (also: focus, minimize, restore)
/// </code>
/// </summary>
static class InputFile
{
    static readonly string[] words = ["move", "press", "release", "wheel", "key", "keyup", "text", "blur", "focus", "minimize", "restore"];
    static readonly string[] buttons = ["left", "right", "middle"];

    public static List<(int frame, InputEvent what)> Read(string path)
    {
        var events = new List<(int, InputEvent)>();
        string[] lines = File.ReadAllLines(path);
        int last = 0;
        for (int i = 0; i < lines.Length; i++)
        {
            string line = lines[i].Trim();
            if (line.Length == 0 || line[0] == '#') continue;
            try
            {
                (int frame, InputEvent e) = Parse(line);
                if (frame < last) throw new FormatException("frame " + frame + " comes after frame " + last + "; frames only go up");
                events.Add((last = frame, e));
            }
            catch (FormatException e) { throw new FormatException(path + ":" + (i + 1) + ": " + e.Message, e); }
        }
        return events;
    }

    static (int, InputEvent) Parse(string line)
    {
        string[] parts = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (!int.TryParse(parts[0], out int frame) || parts.Length < 2) throw new FormatException("a line reads like: 12 press 540 960");
        var kind = (InputEvent.Kind)Array.IndexOf(words, parts[1]);
        float Number(int at) => at < parts.Length && float.TryParse(parts[at], NumberStyles.Float, CultureInfo.InvariantCulture, out float v) ? v
            : throw new FormatException("'" + parts[1] + "' needs a number at place " + (at + 1));
        switch (kind)
        {
            case InputEvent.Kind.Move or InputEvent.Kind.Press or InputEvent.Kind.Release:
                int button = parts.Length > 4 ? Array.IndexOf(buttons, parts[4]) : 0;
                if (button < 0) throw new FormatException("'" + parts[4] + "' is no button; write left, right or middle");
                return (frame, new InputEvent(kind, new Vector2(Number(2), Number(3)), button));
            case InputEvent.Kind.Wheel:
                return (frame, new InputEvent(kind, new Vector2(parts.Length > 3 ? Number(3) : 0, Number(2))));
            case InputEvent.Kind.KeyDown or InputEvent.Kind.KeyUp:
                if (parts.Length < 3 || !Enum.TryParse(parts[2], out Key key)) throw new FormatException("'" + line + "' names no key; write it like Escape, A or F1");
                return (frame, new InputEvent(kind, default, (int)key));
            case InputEvent.Kind.Text:
                return (frame, new InputEvent(kind, text: line[(line.IndexOf("text", StringComparison.Ordinal) + 4)..].TrimStart()));
            case < 0:
                throw new FormatException("'" + parts[1] + "' is no input; write " + string.Join(", ", words));
            default:
                return (frame, new InputEvent(kind));
        }
    }

    public static string Line(int frame, InputEvent e)
    {
        string place = " " + e.position.x + " " + e.position.y;
        string values = e.kind switch
        {
            InputEvent.Kind.Move => place,
            InputEvent.Kind.Press or InputEvent.Kind.Release => e.code == 0 ? place : place + " " + buttons[e.code],
            InputEvent.Kind.Wheel => " " + e.position.y + " " + e.position.x,
            InputEvent.Kind.KeyDown or InputEvent.Kind.KeyUp => " " + (Key)e.code,
            InputEvent.Kind.Text => " " + e.text,
            _ => "",
        };
        return frame + " " + words[(int)e.kind] + values;
    }
}
