/*
 * Chooses by the command line: "update" with two values runs the updating client, "save" with a
 * path writes that file without end, and other arguments go to the test runner, whose result
 * becomes the exit code.
 */
using System.IO;
using Client.Tests.Update;
using Engine.Testing;
using Ostrel.Base;

namespace Client.Tests;

/// <summary>Runs the tests, and is the process that some of them start and kill.</summary>
static class Program
{
    static int Main(string[] arguments)
    {
        if (arguments is ["update", var install, var data]) UpdatingClient.Run(install, data);
        else if (arguments is ["save", var path]) SaveForEver(path);
        else return TestRun.Main(arguments);
        return 0;
    }

    static void SaveForEver(string path)
    {
        string text = File.Exists(path) ? AssetBundleManager.ReadLocalFile(path) : "0";
        for (int i = int.Parse(text.Split(' ')[0]); ; i++)
        {
            // The number stands at both ends, so a half-written file shows itself.
            AssetBundleManager.SaveFile(path, i + new string(' ', 200000) + i, "list");
            Console.WriteLine(i);
        }
    }
}
