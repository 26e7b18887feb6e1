using System.IO;

namespace Ostrel.App;

/// <summary>The command line.</summary>
sealed class Options
{
    public const string Help = """
        Usage: play [options]
          --demo NAME     a scene of the gallery
          --scene NAME    a scene of the content
          --game NAME     a mini-game, with --level N
          --input FILE    recorded or written input
          --frames N      run so many frames, then quit
          --shots FOLDER  save a picture every second and at the end
          --headless      no window
          --developer     test keys work
          --server        starts the local servers too: for updates, and for the samples that talk to one
        With --input or --frames time moves by the step alone: sixty frames are a second.
        """;

    public string demo, scene, game, input, shots;
    public int frames, level;
    public bool headless, developer, server, help;

    /// <summary>Time moves by the step alone.</summary>
    public bool stepped => frames > 0 || input is not null;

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
                case "--input": options.input = PathOf(Next()); break;
                case "--frames": options.frames = Number(); break;
                case "--shots": options.shots = PathOf(Next()); break;
                case "--headless": options.headless = true; break;
                case "--developer": options.developer = true; break;
                case "--server": options.server = true; break; // The start script starts them.
                case "--help" or "-h": options.help = true; break;
                default: throw new FormatException("'" + word + "' is no option; --help lists them");
            }
        }
        if (options.headless && options.shots is not null) throw new FormatException("--headless draws nothing, so --shots has no pictures to save; leave one of them out");
        if (options.headless && !options.stepped) throw new FormatException("--headless needs --frames or --input, or it would never end");
        return options;
    }

    /// <summary>Paths mean the folder in which the command was typed, which the start script passes on.</summary>
    static string PathOf(string given) => Path.GetFullPath(given, Environment.GetEnvironmentVariable("OSTREL_CALLER") ?? Environment.CurrentDirectory);
}
