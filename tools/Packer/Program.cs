/*
 * Runs the content packer from the command line and turns the outcome into an exit code: 0 for
 * success, 1 for faults or a picture with fewer than two colours, 2 for arguments that fit no
 * command. Faults and their count go to the error stream, the line that reports success to the
 * output.
 */
using System.Diagnostics;
using SkiaSharp;

namespace Packer;

/// <summary>The command around <see cref="ContentPacker"/>.</summary>
static class Program
{
    static int Main(string[] arguments)
    {
        if (arguments is ["colours", var picture]) return CountColours(picture);
        // The words must match in case, and "colours" without exactly one picture ends here too.
        if (arguments is not ([("pack" or "check"), _] or [("pack" or "check"), _, _]))
        {
            Console.Error.WriteLine("pack CONTENT [INSTALL]    checks the content and packs what changed\ncheck CONTENT [INSTALL]   checks all of it and packs nothing\ncolours PICTURE           counts them; fails when there is one alone, as where nothing was drawn\n\nINSTALL is .packed unless it is given.");
            return 2;
        }
        var watch = Stopwatch.StartNew();
        var packer = new ContentPacker(arguments[1], arguments.Length > 2 ? arguments[2] : ".packed");
        bool sound = arguments[0] == "pack" ? packer.Pack() : packer.Check();
        foreach (string fault in packer.Faults) Console.Error.WriteLine(fault);
        string seconds = watch.Elapsed.TotalSeconds.ToString("0.0") + " s";
        if (!sound) Console.Error.WriteLine(packer.Faults.Count + " faults in the content, " + seconds);
        else Console.WriteLine(arguments[0] == "pack" ? "Content: " + packer.Bundles + " bundles, " + packer.Written + " written, " + seconds : "Content: no fault, " + seconds);
        return sound ? 0 : 1;
    }
    static int CountColours(string picture)
    {
        using SKBitmap bitmap = SKBitmap.Decode(picture);
        // A picture that cannot be decoded gives null and counts as 0 colours, so it fails like
        // one of a single colour.
        int count = bitmap is null ? 0 : bitmap.Pixels.Distinct().Count();
        Console.WriteLine(count + " colours");
        return count > 1 ? 0 : 1;
    }
}
