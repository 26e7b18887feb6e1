/*
 * Answers package queries: settings or a fixed default give the name, and helpers are made anew
 * per call.
 */
namespace Ostrel.Sdk;

public sealed partial class GameActivity
{
    public string getPackageName() => Settings.Get("package") ?? "com.ostrel.client";
    public PackageManager getPackageManager() => new();
    public PackageFiles getAssets() => new();
}
