using System;

namespace Ostrel.App;

/// <summary>Composes the client and starts it.</summary>
static class Program
{
    static int Main(string[] arguments)
    {
        using var host = new HeadlessHost();
        host.Step();
        Console.WriteLine("Ostrel ran one frame");
        return 0;
    }
}
