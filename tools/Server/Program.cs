/*
 * Starts two mirrors of the folder given as first argument and a game server, on fixed ports, and
 * keeps them until the process is ended.
 */
using System.Threading;

namespace Server;

static class Program
{
    static int Main(string[] arguments)
    {
        if (arguments is not [var folder, ..])
        {
            Console.Error.WriteLine("Server FOLDER    a game server, and two mirrors that serve the files below the folder");
            return 2;
        }
        using var first = new Mirror(folder, 8081);
        using var second = new Mirror(folder, 8082);
        using var game = new GameServer(7000);
        Console.WriteLine($"The game server listens on port {game.port}; http://127.0.0.1:{first.port}/ and http://127.0.0.1:{second.port}/ serve {folder}. Ctrl+C ends them.");
        // Main must not return here, as leaving it would dispose the three servers.
        Thread.Sleep(Timeout.Infinite);
        return 0;
    }
}
