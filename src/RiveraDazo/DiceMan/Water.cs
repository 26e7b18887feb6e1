namespace DiceMan;

/// <summary>Lies under and around the ground and gives back what falls in.</summary>
public class Water : Component
{
    const int SplashSound = 6, HotSound = 7;
    const float Pause = 2;

    /// <summary>Of the last splash that was heard.</summary>
    public float lastPlayTime = float.NegativeInfinity;

    static bool isWater => DiceManEnter.Instance.theme == 0;

    public override void OnTriggerEnter(Collider other)
    {
        if (other.GetComponentInParent<Dice>().Exists(out Dice die))
        {
            if (isWater && !die.isInWater) DiceManManager.Instance.PlaySFX(SplashSound);
            die.isInWater = true;
        }
        else if (other.GetComponentInParent<CharacterController>().Exists(out CharacterController man))
        {
            Splash(isWater ? SplashSound : HotSound);
            man.NewDelay(1, man.ResetCharacter);
        }
        else if (other.tag == "tag3" && isWater) Splash(SplashSound);
    }

    void Splash(int sound)
    {
        if (Clock.time - lastPlayTime <= Pause) return;
        lastPlayTime = Clock.time;
        DiceManManager.Instance.PlaySFX(sound);
    }
}
