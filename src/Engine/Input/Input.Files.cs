using System.IO;

namespace Engine;

public static partial class Input
{
    static Queue<(int frame, InputEvent what)> played;
    static StreamWriter recording;
    static int playedFrames, recordedFrames;

    /// <summary>
    /// Plays a recorded or written input file, from the next frame on. Until its last line nothing else is heard. Lines read
    /// "12 press 540 960"; <see cref="InputFile"/> tells them all.
    /// </summary>
    public static void Play(string path)
    {
        played = new(InputFile.Read(path));
        playedFrames = 0;
        events.Clear();
    }

    /// <summary>Whether a file still has lines to come.</summary>
    public static bool isPlayed => played is not null;

    /// <summary>Writes all input into a file until the host ends or another file is begun.</summary>
    public static void Record(string path)
    {
        recording?.Dispose();
        recording = new StreamWriter(path) { NewLine = "\n" };
        recordedFrames = 0;
    }

    static void PlayFrame()
    {
        recordedFrames++;
        if (played is null) return;
        playedFrames++;
        while (played.TryPeek(out var next) && next.frame <= playedFrames) events.Enqueue(played.Dequeue().what);
        if (played.Count == 0) played = null;
    }

    static void Keep(InputEvent e) => recording?.WriteLine(InputFile.Line(recordedFrames, e));

    static void StopFiles()
    {
        recording?.Dispose();
        recording = null;
        played = null;
    }
}
