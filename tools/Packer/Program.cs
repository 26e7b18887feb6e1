using System;
using System.Diagnostics;

namespace Packer;

/// <summary>The command around <see cref="ContentPacker"/>.</summary>
static class Program
{
    static int Main(string[] arguments)
    {
        if (arguments is not ([("pack" or "check"), _] or [("pack" or "check"), _, _]))
        {
            Console.Error.WriteLine("pack CONTENT [INSTALL]    checks the content and packs what changed\ncheck CONTENT [INSTALL]   checks all of it and packs nothing\n\nINSTALL is .packed unless it is given.");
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
}
