/*
 * Plays the end of a solved level as a timed task, then reports the win. Update starts ShowEnd; it
 * swells the nodes, after 0.9 seconds shrinks them under the end mask while the camera moves, and
 * 1.2 seconds later calls Win. The tweens are kept in activeTweeners so that StopEnd can stop them
 * along with the task.
 */
using System.Collections;

namespace RiveraDazo.LasterOverload;

public partial class LasterOverloadGame
{
    /// <summary>
    /// Seconds, and less than the first wait, so the nodes are fully grown before they shrink.
    /// </summary>
    const float Swell = 0.8f;

    RunningTask endHandle;
    readonly List<Tween> activeTweeners = new();

    IEnumerator ShowEnd()
    {
        LasterOverloadEnter enter = LasterOverloadEnter.Enter;
        // Until Win clears it, the entry's Reset returns at once.
        enter.inSuccesing = true;
        enter.Celebrate();
        activeTweeners.Add(gameData.gameCamera.transform.ShakePosition(new Vector3(0.25f, 0.25f, 0), 0.8f, 40, 90));
        activeTweeners.Add(Tweens.To(() => lights.color.a, a => lights.color = lights.color with { a = a }, 1, Swell).TiedTo(lights.gameObject));
        ScaleNodes(1.15f);
        Celebrate();
        party.Play();
        yield return Wait.Seconds(0.9f);

        if (winAudio == null)
        {
            winAudio = Copy(winAudioPrefab, transform);
            winAudio.volume = enter.effectvolum;
        }
        ScaleNodes(1);
        Celebrate();
        ui.ShowEndMask();
        ShowWhole();
        yield return Wait.Seconds(1.2f);

        DestroyNow(winAudio.gameObject);
        enter.Win();
    }

    void Celebrate()
    {
        foreach (Battery battery in batteries)
            if (battery.transform.parent == nodesParent) battery.PlayEndEffect();
    }

    /// <summary>The board moves to where neither the title nor the card that comes over the lower screen covers it.</summary>
    void ShowWhole()
    {
        // Of half the screen's height, from its middle.
        const float Title = 0.76f, Card = 0.4f, Margin = 0.6f, Seconds = 0.7f;
        Camera camera = gameData.gameCamera;
        float[] heights = [.. nodesParent.Cast<Transform>().Select(node => node.position.y)];
        // The view never gets smaller. Nodes from -4 to 4 span 9.2 with the margins, and 9.2 /
        // 1.16 asks for a size of about 7.93.
        float low = heights.Min() - Margin, high = heights.Max() + Margin, size = Math.Max(camera.orthographicSize, (high - low) / (Title + Card));
        Transform eye = camera.transform;
        // Puts the lower edge Card * size below the middle, here at about -1.43, unless the camera
        // is already lower. Taking off the world height and adding the local one turns it into the
        // local value the tween needs.
        float middle = Math.Min(eye.position.y, low + Card * size) - eye.position.y + eye.localPosition.y;
        activeTweeners.Add(eye.TweenLocalPositionAxis(1, middle, Seconds));
        activeTweeners.Add(Tweens.To(() => camera.orthographicSize, s => camera.orthographicSize = s, size, Seconds).TiedTo(camera.gameObject));
    }

    void ScaleNodes(float to)
    {
        foreach (BaseNode node in nodes)
            if (node.transform.parent == nodesParent) activeTweeners.Add(node.transform.TweenScale(to, Swell));
    }

    void StopEnd()
    {
        endHandle?.Stop();
        // Update starts an end only while this is null, so a later win can play it again.
        endHandle = null;
        foreach (Tween tween in activeTweeners) tween.Stop();
        activeTweeners.Clear();
    }
}
