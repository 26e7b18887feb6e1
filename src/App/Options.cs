using System.IO;

namespace Ostrel.App;

/// <summary>The command line.</summary>
sealed class Options
{
    /// <summary>The start script shows the same file, before anything is built.</summary>
    public static string Help => new StreamReader(typeof(Options).Assembly.GetManifestResourceStream("help.txt")).ReadToEnd().TrimEnd();

    public string demo, scene, game, input, shots, record, sheet;

    /// <summary>What the sheet shows, in the order in which it was asked for.</summary>
    public readonly List<int> sheetFrames = [];
    public int frames, level, tile;
    public bool headless, developer, log, server, help, follows, readsStandard;

    /// <summary>Lines come while the game runs.</summary>
    public bool isLive => follows || readsStandard;

    /// <summary>A hand plays, and is written down.</summary>
    public bool byHand => record is not null && input is null;

    /// <summary>Time moves by the step alone.</summary>
    public bool stepped => frames > 0 || input is not null || record is not null;

    /// <exception cref="FormatException">Says what is wrong and what would be right.</exception>
    public static Options Read(string[] words)
    {
        var options = new Options();
        for (int i = 0; i < words.Length; i++)
        {
            string word = words[i];
            string Next() => i + 1 < words.Length ? words[++i] : throw new FormatException(word + " needs a value");
            int Number() => int.TryParse(Next(), out int n) && n > 0 ? n : throw new FormatException(word + " needs a whole number above 0, not '" + words[i] + "'");
            switch (word)
            {
                case "--demo": options.demo = Next(); break;
                case "--scene": options.scene = Next(); break;
                case "--game": options.game = Next(); break;
                case "--level": options.level = Number(); break;
                case "--input": options.input = PathOf(Next()); options.readsStandard = words[i] == "-"; break;
                case "--follow": options.input = PathOf(Next()); options.follows = true; break;
                case "--record": options.record = PathOf(Next()); break;
                case "--frames": options.frames = Number(); break;
                case "--shots": options.shots = PathOf(Next()); break;
                case "--sheet":
                    options.sheet = PathOf(Next());
                    do options.sheetFrames.Add(Number());
                    while (i + 1 < words.Length && char.IsAsciiDigit(words[i + 1][0]));
                    break;
                case "--tile": options.tile = options.frames = Number(); break;
                case "--headless": options.headless = true; break;
                case "--developer": options.developer = true; break;
                case "--log": options.log = true; break;
                case "--server": options.server = true; break; // The start script starts them.
                case "--help" or "-h": options.help = true; break;
                default: throw new FormatException("'" + word + "' is no option; --help lists them");
            }
        }
        // The last picture ends the run, but not one that was asked to be longer.
        if (options.sheet is not null) options.frames = Math.Max(options.frames, options.sheetFrames.Max());
        if (options.headless && options.sheet is not null) throw new FormatException("--headless draws nothing, so --sheet has no pictures to show; leave one of them out");
        if (options.headless && options.shots is not null) throw new FormatException("--headless draws nothing, so --shots has no pictures to save; leave one of them out");
        if (options.headless && options.tile > 0) throw new FormatException("--headless draws nothing, so --tile has no picture to cut; leave one of them out");
        if (options.headless && options.byHand) throw new FormatException("--headless has no window for a hand to play in, so --record needs --input");
        if (options.headless && !options.stepped) throw new FormatException("--headless needs --frames or --input, or it would never end");
        if (options.tile > 0 && options.game is null) throw new FormatException("--tile needs --game: the game whose tile it cuts");
        return options;
    }

    /// <summary>Paths mean the folder in which the command was typed, which the start script passes on.</summary>
    public static string PathOf(string given) => Path.GetFullPath(given, Environment.GetEnvironmentVariable("OSTREL_CALLER") ?? Environment.CurrentDirectory);
}
