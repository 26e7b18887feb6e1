using System.IO;
using Client.Tests.Update;
using Ostrel.Base;

namespace Client.Tests;

/// <summary>Runs as a process of its own for tests that kill it.</summary>
static class Program
{
    static void Main(string[] arguments)
    {
        if (arguments is ["update", var install, var data]) UpdatingClient.Run(install, data);
        else SaveForEver(arguments[0]);
    }

    static void SaveForEver(string path)
    {
        string text = File.Exists(path) ? AssetBundleManager.ReadLocalFile(path) : "0";
        for (int i = int.Parse(text.Split(' ')[0]); ; i++)
        {
            AssetBundleManager.SaveFile(path, i + new string(' ', 200000) + i, "list");
            Console.WriteLine(i);
        }
    }
}
