namespace DedoDaDazu;

/// <summary>The progress of the hints, with an entry for each level.</summary>
[Serializable]
public class GameData
{
    const int Levels = 48;

    /// <summary>Seconds of the countdown that have run.</summary>
    public float[] countdownTime = new float[Levels];

    /// <summary>Presses of the hint button, and tries that came near.</summary>
    public long[] downBtnTime = new long[Levels], failNumber = new long[Levels];

    /// <summary>An empty text is a new player.</summary>
    public static GameData Read(string text)
    {
        if (string.IsNullOrEmpty(text)) return new GameData();
        GameData read = RecordJson.Read<GameData>(text);
        // A shorter list would end the game in its later levels.
        Array.Resize(ref read.countdownTime, Levels);
        Array.Resize(ref read.downBtnTime, Levels);
        Array.Resize(ref read.failNumber, Levels);
        return read;
    }
}
