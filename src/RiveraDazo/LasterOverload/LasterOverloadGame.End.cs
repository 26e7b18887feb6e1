using System.Collections;

namespace RiveraDazo.LasterOverload;

public partial class LasterOverloadGame
{
    const float Swell = 0.8f;

    RunningTask endHandle;
    readonly List<Tween> activeTweeners = new();

    IEnumerator ShowEnd()
    {
        LasterOverloadEnter enter = LasterOverloadEnter.Enter;
        enter.inSuccesing = true;
        activeTweeners.Add(gameData.gameCamera.transform.ShakePosition(new Vector3(0.25f, 0.25f, 0), 0.8f, 40, 90));
        ScaleNodes(1.15f);
        yield return Wait.Seconds(0.9f);

        if (winAudio == null)
        {
            winAudio = Copy(winAudioPrefab, transform);
            winAudio.volume = enter.effectvolum;
        }
        ScaleNodes(1);
        foreach (Battery battery in batteries)
            if (battery.transform.parent == nodesParent) battery.PlayEndEffect();
        ui.ShowEndMask();
        yield return Wait.Seconds(1.2f);

        DestroyNow(winAudio.gameObject);
        enter.Win();
    }

    void ScaleNodes(float to)
    {
        foreach (BaseNode node in nodes)
            if (node.transform.parent == nodesParent) activeTweeners.Add(node.transform.TweenScale(to, Swell));
    }

    void StopEnd()
    {
        endHandle?.Stop();
        endHandle = null;
        foreach (Tween tween in activeTweeners) tween.Stop();
        activeTweeners.Clear();
    }
}
