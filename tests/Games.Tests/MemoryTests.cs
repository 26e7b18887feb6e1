using System.Runtime.CompilerServices;
using CutPicture;

namespace Games.Tests;

/// <summary>Games keep their singletons when they are closed, and with them whatever these still hold.</summary>
public class MemoryTests : ClientTest
{
    void Visit(string game)
    {
        Open(game);
        host.Step(10);
        Leave();
        host.Step(3);
    }

    /// <summary>What scripts and client hold for each other goes in turns.</summary>
    void Collect()
    {
        for (int i = 0; i < 3; i++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
            host.Step();
            scripts.Run("collectgarbage()");
        }
    }

    long Megabytes()
    {
        Collect();
        return GC.GetTotalMemory(forceFullCollection: true) >> 20;
    }

    [Fact]
    public void Closed_games_give_back_their_meshes_and_sounds()
    {
        Visit("sample");
        long before = Megabytes();
        foreach (string game in new[] { "drawpunch", "diceman", "dovoridozezori", "buildingblocks", "runandshoot" }) Visit(game);
        Assert.InRange(Megabytes() - before, long.MinValue, 60);
    }

    [Fact]
    public void Script_functions_do_not_keep_the_closed_game_that_calls_them()
    {
        WeakReference first = Manager();
        // The class remembers the latest one.
        Visit("cutpicture");
        Collect();
        Assert.False(first.IsAlive);

        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference Manager()
        {
            Visit("cutpicture");
            return new WeakReference(SpiltManager.instance);
        }
    }
}
