using System;
using System.Threading;

namespace Server;

static class Program
{
    static int Main(string[] arguments)
    {
        if (arguments is not [var folder, ..])
        {
            Console.Error.WriteLine("Server FOLDER    serves the files below the folder from two addresses, like two mirrors of the update service");
            return 2;
        }
        using var first = new Mirror(folder, 8081);
        using var second = new Mirror(folder, 8082);
        Console.WriteLine($"http://127.0.0.1:{first.port}/ and http://127.0.0.1:{second.port}/ serve {folder}. Ctrl+C ends them.");
        Thread.Sleep(Timeout.Infinite);
        return 0;
    }
}
