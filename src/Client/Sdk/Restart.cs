using System.Diagnostics;
using System.IO;

namespace Ostrel.Sdk;

/// <summary>Ends the client and starts it again with the same arguments.</summary>
static class Restart
{
    /// <summary>Starts a program; tests put their own here.</summary>
    internal static Func<ProcessStartInfo, Process> start = Process.Start;

    public static void Run()
    {
        Application.quitting += Start;
        Application.Quit();
    }

    static void Start()
    {
        // The new client reads them while this one still ends.
        Preferences.Save();
        string[] line = Environment.GetCommandLineArgs();
        var next = new ProcessStartInfo(Environment.ProcessPath);
        // Under the plain runtime the program itself is the first argument.
        bool hosted = Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet";
        for (int i = hosted ? 0 : 1; i < line.Length; i++) next.ArgumentList.Add(line[i]);
        start(next)?.Dispose();
    }
}
