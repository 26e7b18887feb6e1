/*
 * Looks up the area scope in the background, so that frames go on meanwhile, and then shows one
 * child and hides the others. Choose starts FindScope and checks the shared scope field once a
 * frame until it is set, the longest wait is over or the application stops playing.
 */
using System.Collections;
using Library = Ostrel.Script.Utility;

/// <summary>Shows the child that belongs to the player's part of the net. (The misspelt name is fixed.)</summary>
public class LoadPrevewer : Component
{
    const float LongestWait = 110.2f;

    /// <summary>
    /// Written by the background thread and polled by Choose, hence volatile; -1 means no answer
    /// yet.
    /// </summary>
    volatile int scope = -1;

    public override void Start() => StartTask(Choose());

    IEnumerator Choose()
    {
        scope = -1;
        Background.Start("Area", FindScope);
        float start = Clock.realtimeSinceStartup;
        while (scope < 0 && Application.isPlaying && Clock.realtimeSinceStartup - start <= LongestWait) yield return null;
        // Leaves only child 0 or 1: a wait that runs out still has -1 and gives 0, a failed lookup
        // gives 1, and a scope of 5 also gives 1.
        int index = Math.Clamp(scope, 0, 1);
        for (int i = 0; i < transform.childCount; i++) transform.GetChild(i).gameObject.SetActive(i == index);
    }

    void FindScope()
    {
        try { scope = Library.GetAreaScope(); }
        catch (Exception e)
        {
            Log.Error(e.ToString());
            scope = 1;
        }
    }
}
