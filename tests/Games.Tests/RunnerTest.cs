using RunAndShootEnter;
using static RunAndShootEnter.PlayerController;

namespace Games.Tests;

/// <summary>The hero of the runner on a long plain road high above the game's, where nothing stands but what a test puts there.</summary>
public abstract class RunnerTest : ClientTest
{
    protected const float High = 500;

    protected static PlayerController hero => Instance;
    protected static float z => hero.mTrans.position.z;

    /// <param name="level">Hints stop the time in the first two.</param>
    protected RunnerTest(int level = 1)
    {
        Open("runandshoot", level);
        Until("the run", () => hero != null && hero.forwardMode == ForwardMode.Run);
        // Blows count along the road, however far below it lies.
        foreach (Monster one in FindObjects<Monster>(inactiveToo: true)) Destroy(one.gameObject);
        // Its hints stop the time.
        FindObject<FirstMoves>().enabled = false;
        var ground = new GameObject("Ground", typeof(BoxCollider)) { layer = 9 };
        ground.transform.position = new Vector3(0, High - 1, 0);
        ground.transform.localScale = new Vector3(20, 2, 4000);
        hero.mTrans.position = new Vector3(3, High, 0);
        hero.SetControllable(true);
        host.Step();
    }

    public override void Dispose()
    {
        Leave();
        base.Dispose();
    }

    /// <summary>Puts a copy of a template on the road.</summary>
    protected static GameObject Put(string template, float z, float x = 0)
    {
        GameObject copy = null;
        RunAndShootEnter.RunAndShootEnter.Instance.loader("riveradazo/runandshoot/" + template + ".prefab", asset => copy = SceneGen.Drop((GameObject)asset, new Vector3(x, High, z), Rotation.identity));
        return copy;
    }
}
