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
          --input FILE    recorded or written input; - reads standard input while the game runs, up to its end
          --follow FILE   the same for a file that you write on while the game runs
          --record FILE   writes down what your hand does in the window, for --input
          --frames N      run so many frames, then quit
          --shots FOLDER  save a picture every second and at the end
          --tile N        with --game: cut its tile for the wall of games from frame N
          --headless      no window
          --developer     test keys work
          --server        starts the local servers too: for updates, and for the samples that talk to one
        In the window, Shift or the wheel adds a second finger while the left button is held, to pinch and stretch.
        The space key shakes the phone.

        With --input, --record or --frames time moves by the step alone: sixty frames are a second, and the same
        input gives the same game.

        Playing step by step, from pictures:
          ./play --game sample --follow moves > told &
          echo "1 shot a.png" >> moves      (wait until a.png is there, look at it, write on)
          echo "40 tap 270 480" >> moves
          echo "90 shot b.png" >> moves
          echo "91 quit" >> moves           (always end like this, or the game waits for ever)
        Started again, the game first plays what stands in the file: to take moves back, quit and delete their lines.
        Each line says FRAME WHAT, and frames only go up. The game stands still until a line names a later frame, then
        runs up to it. So to see what happens next, ask for a later picture. X and Y are pixels of the saved picture
        (540 x 960), counted from its upper left corner, as picture viewers show them.
          40 tap X Y         touch and let go
          40 touch X Y       a finger goes down and stays
          70 drag X Y        it glides from where it was and arrives at frame 70
          75 lift            it lets go
          40 touch X Y X Y   two fingers; drag X Y X Y moves both, lift lets both go
          80 shake           shake the phone
          90 shot FILE       save a picture
          99 quit
        The program tells on standard output: "frame 40" (it stands there and waits for a line), "saved FILE",
        "Finish True ..." (won) or "Finish False ..." (lost), and what was wrong with a line, which is left out then.
        """;

    public string demo, scene, game, input, shots, record;
    public int frames, level, tile;
    public bool headless, developer, server, help, follows, readsStandard;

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
                case "--tile": options.tile = options.frames = Number(); break;
                case "--headless": options.headless = true; break;
                case "--developer": options.developer = true; break;
                case "--server": options.server = true; break; // The start script starts them.
                case "--help" or "-h": options.help = true; break;
                default: throw new FormatException("'" + word + "' is no option; --help lists them");
            }
        }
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
