using vuskDaroRavuve.Scripts.UI;

namespace vuskDaroRavuve.Scripts;

/// <summary>How the machine takes the end of its field: it leaps and turns for joy, or smokes and sags while the stalks that are left dance.</summary>
public class HarvesterMood : MsgBehaviour
{
    /// <summary>Read by the crops' shader: what is left when the time is up dances, and the last ones wave.</summary>
    const string Dance = "_Dance", Few = "_Few";
    const int FewStalks = 60;

    /// <summary>Metres a second, straight against a rock or a fence: slower it only slides along.</summary>
    const float HardHit = 2;

    public ParticleSystem confetti, smoke;
    public SoundClip won, lost, bump;
    StepCtrl step;
    Role role;
    bool wasJammed;

    public override void Awake()
    {
        (step, role) = (GetComponentInParent<StepCtrl>(), GetComponent<Role>());
        Shader.global.SetFloat(Dance, 0);
        AddMsg(GameEvent.STEP_GAME_END, _ => Show());
        // Sounds go on while time stands. The next stalk switches it on again.
        AddMsg(GameEvent.GAME_PAUSE, _ => transform.Find("publicPark/harvestSoundEff").gameObject.SetActive(false));
    }

    public override void Update()
    {
        bool isJammed = role.speedDownBuff > 0;
        if (isJammed && !wasJammed) smoke.Play();
        wasJammed = isJammed;
        if (step == LevelManager.Instance.currentStep) Shader.global.SetFloat(Few, !step.isLost && step.allCropCount - step.allHarvestCount <= FewStalks ? 1 : 0);
    }

    public override void OnCollisionEnter(Collision hit)
    {
        if (MathF.Abs(Vector3.Dot(hit.relativeVelocity, hit.contacts[0].normal)) < HardHit) return;
        SoundManager.Instance.Start2DSound(bump);
        transform.Find("publicPark/skin").PunchRotation(new Vector3(9, 0, 0), 0.35f, 6);
    }

    void Show()
    {
        // The field before may still be in sight.
        if (step != LevelManager.Instance.currentStep) return;
        Transform skin = transform.Find("publicPark/skin");
        SoundManager.Instance.Start2DSound(step.isLost ? lost : won);
        if (step.isLost)
        {
            smoke.Play();
            Shader.global.SetFloat(Dance, 1);
            skin.TweenScale(new Vector3(1.15f, 0.7f, 1.1f), 0.7f).Ease(Ease.BounceOut);
            GameEndView.instance.ShowStepLose(null);
            return;
        }
        confetti.Play();
        skin.TweenLocalPositionAxis(1, 1.3f, 0.35f).Loop(4, true);
        skin.TweenLocalRotation(new Vector3(0, 720, 0), 1.4f, Turning.Added).Ease(Ease.QuadInOut);
    }
}
