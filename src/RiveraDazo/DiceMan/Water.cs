namespace DiceMan;

/// <summary>Lies under and around the ground and gives back what falls in.</summary>
public class Water : Component
{
    const int SplashSound = 6, HotSound = 7;
    const int Drops = 26;
    const float Pause = 2, Surface = -0.3f;

    /// <summary>Of the last splash that was heard.</summary>
    public float lastPlayTime = float.NegativeInfinity;
    public ParticleSystem drops;

    static bool isWater => DiceManEnter.Instance.theme == 0;

    public override void OnTriggerEnter(Collider other)
    {
        if (other.GetComponentInParent<Dice>().Exists(out Dice die))
        {
            if (die.isInWater) return;
            die.isInWater = true;
            if (isWater) DiceManManager.Instance.PlaySFX(SplashSound);
            Spray(die.transform.position);
            // Nobody comes out, and the player shall see that he threw it away.
            die.CountTextEffect(0);
        }
        else if (other.GetComponentInParent<CharacterController>().Exists(out CharacterController man))
        {
            Splash(isWater ? SplashSound : HotSound);
            Spray(man.transform.position);
            man.NewDelay(1, man.ResetCharacter);
        }
        else if (other.tag == "tag3" && isWater) Splash(SplashSound);
    }

    void Spray(Vector3 place)
    {
        drops.transform.position = place with { y = Surface };
        drops.Emit(Drops);
    }

    void Splash(int sound)
    {
        if (Clock.time - lastPlayTime <= Pause) return;
        lastPlayTime = Clock.time;
        DiceManManager.Instance.PlaySFX(sound);
    }
}
