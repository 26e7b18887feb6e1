using System;
using System.IO;
using Ostrel.Base;

namespace Client.Tests;

/// <summary>Runs as a process of its own for a test that kills it while it saves.</summary>
static class Program
{
    static void Main(string[] arguments)
    {
        string path = arguments[0];
        string text = File.Exists(path) ? AssetBundleManager.ReadLocalFile(path) : "0";
        for (int i = int.Parse(text.Split(' ')[0]); ; i++)
        {
            AssetBundleManager.SaveFile(path, i + new string(' ', 200000) + i, "list");
            Console.WriteLine(i);
        }
    }
}
