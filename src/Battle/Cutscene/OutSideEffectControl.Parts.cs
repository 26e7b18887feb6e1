/*
 * Builds the hero, cut-in, effect, sky and optional light below a scene and connects its timeline
 * to them. RunAwake calls InitPrefab only while the character root has no children, so filled
 * scenes keep their parts. The hero comes first because the cut-in hangs on it, and binding comes
 * last because it reads the finished instances. OnDestroy later gives the same instance fields
 * back to the pool.
 */
using Ostrel.Base;
using Ostrel.Battle;

public partial class OutSideEffectControl
{
    /// <summary>
    /// OnDestroy reads the same switch, so it must keep its value while parts live.
    /// </summary>
    static GameObject Make(GameObject template) => isOpenPrefabPool ? GameObjectPool.GetPrefabPoolGameObject(template, PoolType.OutsideSkill, null, false) : Copy(template);

    /// <summary>Makes the parts and binds the tracks of this scene's timeline to them. Without all four main templates nothing happens.</summary>
    public void InitPrefab(Transform characterRootTR)
    {
        if (heroPrefab == null || chaPingPrefab == null || effectPrefab == null || tianKongQiuPrefab == null) return;
        heroPrefabInstance = Make(heroPrefab);
        SetParent(heroPrefabInstance, characterRootTR.gameObject);
        PlaceCutIn();
        if (lightPrefab != null)
        {
            if (BattlePlayer.Instance != null && BattlePlayer.Instance.lightController != null) BattlePlayer.Instance.lightController.TurnOffLight(0);
            lightPrefabInstance = Make(lightPrefab);
            SetParent(lightPrefabInstance, gameObject);
        }
        effectPrefabInstance = Make(effectPrefab);
        SetParent(effectPrefabInstance, gameObject);
        // Stays hidden until the activation track bound in BindTracks switches it on.
        effectPrefabInstance.SetActive(false);
        tianKongQiuPrefabInstance = Make(tianKongQiuPrefab);
        SetParent(tianKongQiuPrefabInstance, gameObject);
        // Runs here even when openLayerCheck is false.
        GoToSceneLayer();
        BindTracks();
    }

    void PlaceCutIn()
    {
        chaPingPrefabInstance = Make(chaPingPrefab);
        if (cameraPrefab != null && chaPingPrefabInstance.GetComponentInChildren<Camera>(true).Exists(out Camera camera)) camera.CopyFrom(cameraPrefab);
        Transform anchor = heroPrefabInstance.transform.Find("Main/Cam");
        // A hero without the anchor is looked at from its own place.
        SetParent(chaPingPrefabInstance, anchor == null ? heroPrefabInstance : anchor.gameObject);
        // Must follow SetParent, which resets the local rotation.
        chaPingPrefabInstance.transform.localRotation = Rotation.Euler(0, 180, 0);
    }

    void BindTracks()
    {
        TimelineDirector director = GetComponent<TimelineDirector>();
        if (director == null || director.timeline == null) return;
        foreach (TrackOutput output in director.timeline.outputs)
        {
            switch (output.track)
            {
                case ParticlePlayTrack track: BindParticles(director, track); break;
                case AnimatorTrack track:
                    // Only the track's name is lowered: "SkillAnimationTrack" matches the default
                    // "skillanimationtrack", but a field holding capitals would never match.
                    string wanted = output.name.ToLowerInvariant();
                    // The hero's Animator must sit on its root; the cut-in's may be on an inactive
                    // child.
                    if (wanted == skillAnimationTrackName) director.SetBinding(track, heroPrefabInstance.GetComponent<Animator>());
                    else if (wanted == chapingAnimationTrackName) director.SetBinding(track, chaPingPrefabInstance.GetComponentInChildren<Animator>(true));
                    break;
                case ActivationTrack track: director.SetBinding(track, effectPrefabInstance); break;
            }
        }
    }

    void BindParticles(TimelineDirector director, ParticlePlayTrack track)
    {
        ParticleSystem particles = chaPingPrefabInstance.GetComponentInChildren<ParticleSystem>(true);
        // Leaves this track unbound, while the loop in BindTracks goes on with the others.
        if (particles == null)
        {
            Log.Error(chaPingPrefabInstance.name + "子节点没有粒子组件");
            return;
        }
        if (playParticleAtAwake) particles.Play();
        director.SetBinding(track, particles);
        track.UpdateParticleDynamics(particles);
    }
}
