namespace RunAndShootEnter;

/// <summary>A coin. The hero takes it, and so do his fire balls.</summary>
public class GoldTrigger : Component
{
    /// <summary>It was taken.</summary>
    public bool isTrigger;

    public override void OnTriggerEnter(Collider other)
    {
        if (!isTrigger && other.gameObject.layer == Layer.Player) Die(null);
    }

    public void Die(GameObject dieEffect)
    {
        isTrigger = true;
        SceneControl run = SceneControl.Instance;
        run.AddKillNum((int)MonsterBodyType.Gold, 2);
        PlayerController.Instance.PlayEatGoldEffect();
        run.AddEatGoldComboNumber();
        SoundSys.Instance.PlaySoundTone(run.soundComboNumber, 1, 1, 0);
        Destroy(gameObject);
    }
}
