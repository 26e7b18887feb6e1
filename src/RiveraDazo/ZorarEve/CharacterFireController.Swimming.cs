/*
 * Lets a fighter dive into paint of its own team, where it heals and hits cost it nothing. Dive
 * compares the button and the ground's colour with the flag swimming and calls EnterSwimState or
 * ExitSwimState when they disagree; Swim keeps the sound, the splashes and the healing going while
 * the flag is set.
 */
namespace ZorarEve;

partial class CharacterFireController
{
    const float SplashEvery = 0.06f, DiveTime = 0.1f, Small = 0.1f;

    /// <summary>Health that a diver gets with each splash.</summary>
    const int Healing = 20;

    void Swim()
    {
        // Counts on outside the paint too, so a dive begun after a pause splashes and heals on the
        // first Swim.
        waterSplashedInAllDirectionsEffectInterTime += Clock.deltaTime;
        if (!swimming)
        {
            if (swimmingAudioSource.isPlaying) swimmingAudioSource.Stop();
            return;
        }
        swimmingAudioSource.transform.position = transform.position;
        if (!swimmingAudioSource.isPlaying) swimmingAudioSource.Play();
        if (waterSplashedInAllDirectionsEffectInterTime <= SplashEvery) return;
        waterSplashedInAllDirectionsEffectInterTime = 0;
        CreatWaterSplashedInAllDirections();
        AddHp(Healing);
    }

    void Dive()
    {
        // The ray is cast only while the button is down. It starts 0.2 m up, so that it meets the
        // ground from above.
        bool canDive = characterSwimmingBtnDown && PaintTarget.RayColor(new Ray(transform.position + Vector3.up * 0.2f, Vector3.down)) == manager.GetTeamColor(characterTeamIndex);
        if (canDive && !swimming) EnterSwimState();
        else if (!canDive && swimming) ExitSwimState();
    }

    public void EnterSwimState()
    {
        _particleSystem.Stop();
        // Ends a growth still under way, which would pull the same scale the other way.
        Tweens.Stop(modelNormal);
        modelHide.gameObject.SetActive(true);
        modelNormal.TweenScale(Small, DiveTime).OnEnd(() => modelNormal.gameObject.SetActive(false));
        // Set at once, not when the shrinking ends, so hits stop counting from this moment.
        swimming = true;
        Splash();
        enterSwim?.Invoke();
    }

    public void ExitSwimState()
    {
        // Switched on before it grows, because the end of the dive's tween may have switched it
        // off.
        modelNormal.gameObject.SetActive(true);
        Tweens.Stop(modelNormal);
        // The spray waits until the model has its full size, though the fighter can be hurt as
        // soon as swimming is false.
        modelNormal.TweenScale(1, DiveTime).OnEnd(() => _particleSystem.Play());
        modelHide.gameObject.SetActive(false);
        swimming = false;
        Splash();
        exitSwim?.Invoke();
    }

    /// <summary>
    /// Marks the way in and the way out; it neither heals nor resets the timer of Swim.
    /// </summary>
    void Splash()
    {
        CreatWaterSplashedInAllDirections();
        AudioManager.Instance.PlayAudio(transform, AudioManager.Dive, 1);
    }

    public void CreatWaterSplashedInAllDirections() => SplashEffect.Show(ObjectPoolKey.WaterSplashedInAllDirectionsEffect, transform.position, characterTeamIndex);
}
