using System.IO;

namespace Engine;

public static partial class Input
{
    /// <summary>The size of saved pictures in which the lines of a written file are measured.</summary>
    public static readonly Vector2Int measured = new(540, 960);

    static IEnumerator<(int frame, InputEvent what)> played;
    static (int frame, InputEvent what)? coming;
    static StreamWriter recording;
    static int recordedFrames;

    /// <summary>The frame of the played input, counted from 1.</summary>
    public static int playedFrame { get; private set; }

    /// <summary>The file in which the played input wants this frame's picture, or null. The host's owner saves it.</summary>
    public static string shot { get; private set; }

    /// <summary>
    /// Plays a recorded or written input file, from the next frame on. Until its last line nothing else is heard. Lines read
    /// "12 press 540 960"; <see cref="InputFile"/> tells them all.
    /// </summary>
    public static void Play(string path) => Begin(InputFile.Read(File.ReadLines(path), path).ToList());

    /// <summary>Plays lines that are still being written: a frame waits until a line names a later one, or none comes any more.</summary>
    /// <param name="lines">May block.</param>
    /// <param name="refused">Hears of a wrong line, which is left out then.</param>
    public static void Play(IEnumerable<string> lines, Action<string> refused) => Begin(InputFile.Read(lines, "input", refused));

    static void Begin(IEnumerable<(int, InputEvent)> lines)
    {
        played = lines.GetEnumerator();
        coming = null;
        playedFrame = 0;
        events.Clear();
    }

    /// <summary>Whether a file still has lines to come.</summary>
    public static bool isPlayed => played is not null;

    /// <summary>Writes all input into a file until the host ends or another file is begun; null ends it, too.</summary>
    public static void Record(string path)
    {
        recording?.Dispose();
        recording = path is null ? null : new StreamWriter(path) { NewLine = "\n", AutoFlush = true };
        recordedFrames = 0;
    }

    static void PlayFrame()
    {
        recordedFrames++;
        shot = null;
        if (played is null) return;
        playedFrame++;
        // A picture ends its frame: whoever waits for it writes the next line afterwards.
        for (; shot is null; coming = null)
        {
            coming ??= played.MoveNext() ? played.Current : null;
            if (coming is not { } next)
            {
                played = null;
                return;
            }
            if (next.frame > playedFrame) return;
            if (next.what.kind == InputEvent.Kind.Shot)
            {
                shot = next.what.text;
                Drawing.screenWanted = true;
            }
            else events.Enqueue(next.what);
            if (next.what.kind != InputEvent.Kind.Quit) continue;
            // Nobody writes on after that, so there is nothing to wait for.
            played = null;
            return;
        }
    }

    static void Keep(InputEvent e) => recording?.WriteLine(InputFile.Line(recordedFrames, e));

    static void StopFiles()
    {
        recording?.Dispose();
        recording = null;
        played = null;
        shot = null;
    }
}
