/*
 * Runs the harvester's cutting state and energy. Harvest notes each crop, and the loop KeepEnergy,
 * started by Init, turns the crops into energy tick by tick and calls ToSpeedUp when it is full.
 * The same loop notices when cutting has stopped. Effects, sound and arm follow isHarvesting,
 * while isSpeedUp, set by the buffs, halts the gathering.
 */
using System.Collections;

namespace vuskDaroRavuve.Scripts;

/// <summary>A harvester: what it cuts fills its energy, and full energy brings a fever, in which it is faster and its cutter wider.</summary>
public abstract partial class Role : Component
{
    public string RoleName = "YOU";

    /// <summary>A fever: seconds, speed and width of the cutter.</summary>
    public float SpeedUpTimeSpan = 15, velocityFactor = 1.3f, scissorScaleFactor = 1.8f;
    public string[] comeOnTips = ["GREAT!", "AMAZING!", "KEEP IT UP!"];

    [NotStored] public Scissor myScissor;
    [NotStored] public ScissorShelf myScissorShelf;
    [NotStored] public Harvester myHarvester;
    [NotStored] public MoveCtrl moveCtrl;

    /// <summary>The arm of the cutter.</summary>
    Transform myRod;
    /// <summary>
    /// The cutter's scale at rest, read once in Init. Widen multiplies it, so it must not be read
    /// while the cutter is widened.
    /// </summary>
    Vector3 myScissorScale;
    GameObject speedUpEffect, rankFirstEffect, harvestSoundEff;
    ParticlesCtrl commonEffect;

    [NotStored] public float energy;
    public float maxEnergy = 500;

    /// <summary>Crops since the last tick of the energy.</summary>
    int tempHarestCount;

    /// <summary>Seconds between two ticks, and what the energy loses in a second.</summary>
    public float waitSecondPeyFrame = 0.07f, energyReduceSpeed = 50;

    /// <summary>Cheers the player when it is full.</summary>
    float tipEnergy;

    [NotStored] public bool isInited, isCanMove;
    /// <summary>
    /// Clock time of the last crop.
    /// </summary>
    float harvestingTime;
    /// <summary>
    /// The second is the state for which the arm was last moved; MoveArm compares the two.
    /// </summary>
    bool isHarvesting, lastIsHarvesting;
    /// <summary>
    /// Null while the arm is at rest; otherwise MoveArm waits.
    /// </summary>
    Tween rodRotateTween;

    /// <summary>Seconds without a crop after which the arm goes up.</summary>
    public float harvestStatusChangeTimeSpan = 0.25f;
    public float putDownScissorShelfTime = 0.2f, holdUpScissorShelfTime = 0.2f;

    bool isPlayer => this is Player;

    public virtual void Init()
    {
        myHarvester = GetComponentInChildren<Harvester>();
        myScissor = GetComponentInChildren<Scissor>();
        myScissorShelf = GetComponentInChildren<ScissorShelf>();
        myRod = myScissorShelf.transform.parent;
        myScissorScale = myScissorShelf.transform.localScale;
        moveCtrl = GetComponent<MoveCtrl>();
        Transform park = transform.Find("publicPark");
        (speedUpEffect, rankFirstEffect) = (park.Find("speedUpEffect").gameObject, park.Find("rankFirstEffect").gameObject);
        (commonEffect, harvestSoundEff) = (park.Find("commonEffect").GetComponent<ParticlesCtrl>(), park.Find("harvestSoundEff").gameObject);
        speedUpEffect.SetActive(false);
        rankFirstEffect.SetActive(false);
        commonEffect.gameObject.SetActive(true);
        HoldUpScissorShelf();
        // Starts an endless loop, so a second Init would drain the energy twice as fast.
        StartTask(KeepEnergy());
        isInited = true;
    }

    /// <summary>Kept: the harvester does not use the other two.</summary>
    public void SetData(float speed, float feverTime, float feverSpeed)
    {
        // Fetched here too, so that the speed can be set before Init.
        moveCtrl = GetComponent<MoveCtrl>();
        moveCtrl.speed = speed;
    }

    /// <summary>
    /// Of the fever, only the width and the energy limit are taken over; its time and speed stay as
    /// the fields have them.
    /// </summary>
    public void SetData(float speed, float feverTime, float feverWidth, float energyLimit, float feverSpeed)
    {
        SetData(speed, feverTime, feverWidth);
        (scissorScaleFactor, maxEnergy) = (feverWidth, energyLimit);
    }

    public bool CanMove() => isCanMove;

    /// <summary>One crop is cut.</summary>
    public void Harvest()
    {
        // Crops cut during a fever, a buff or a brake bring no energy.
        if (!isSpeedUp) tempHarestCount++;
        harvestingTime = Clock.time;
        isHarvesting = true;
        PlayEffectAnim();
        MoveArm();
    }

    /// <summary>
    /// Reads the state, so it is called after each change of it. The speed effect hangs on
    /// speedUpBuff and not on isSpeedUp, which a brake sets as well.
    /// </summary>
    void PlayEffectAnim()
    {
        speedUpEffect.SetActive(speedUpBuff > 0);
        harvestSoundEff.SetActive(isHarvesting);
        commonEffect.SetEmission(isHarvesting);
    }

    /// <summary>Down to cut, up to drive.</summary>
    void MoveArm()
    {
        // A turn under way is not broken off. lastIsHarvesting then stays as it was, so the next
        // crop or tick tries again.
        if (isHarvesting == lastIsHarvesting || rodRotateTween is not null) return;
        lastIsHarvesting = isHarvesting;
        if (isHarvesting) PutDownScissorShelf();
        else HoldUpScissorShelf();
    }

    void PutDownScissorShelf()
    {
        TurnArm(Vector3.zero, putDownScissorShelfTime);
        if (isPlayer) CsMessageManager.sendMessage(GameEvent.PLAYER_START_HARVEST);
    }

    void HoldUpScissorShelf()
    {
        TurnArm(new Vector3(-30, 0, 0), holdUpScissorShelfTime);
        if (isPlayer) CsMessageManager.sendMessage(GameEvent.PLAYER_END_HARVEST);
    }

    void TurnArm(Vector3 degrees, float seconds)
    {
        rodRotateTween?.Stop();
        rodRotateTween = myRod.TweenLocalRotation(degrees, seconds).OnEnd(() => rodRotateTween = null);
    }

    IEnumerator KeepEnergy()
    {
        object wait = Wait.Seconds(waitSecondPeyFrame);
        // With the defaults 0.07 * 50 = 3.5 a tick, so energy grows only while more than 3 crops
        // fall in each. Worked out once: later changes of the two fields have no effect on a
        // running loop.
        float drain = waitSecondPeyFrame * energyReduceSpeed;
        while (true)
        {
            yield return wait;
            if (!isSpeedUp) Gather(drain);
            if (energy >= maxEnergy)
            {
                ToSpeedUp();
                // Emptied even if ToSpeedUp turns back because a stronger buff runs; otherwise
                // every tick would ask again.
                energy = tipEnergy = 0;
            }
            // A crop within the last 0.25 seconds (default) keeps the arm down, so small gaps
            // between stalks don't make it bob.
            if (Clock.time - harvestingTime <= harvestStatusChangeTimeSpan) continue;
            isHarvesting = false;
            PlayEffectAnim();
            MoveArm();
        }
    }

    void Gather(float drain)
    {
        // Drains first and stops at zero, then adds: 2 energy, a drain of 3.5 and 5 crops give 5,
        // not 3.5.
        energy = Math.Max(0, energy - drain) + tempHarestCount;
        if (isPlayer)
        {
            tipEnergy = Math.Max(0, tipEnergy - drain) + tempHarestCount;
            // At the default limit of 500 a cheer comes above 200, and the count starts over for
            // the next one.
            if (tipEnergy > 0.4f * maxEnergy)
            {
                CsMessageManager.sendMessage(GameEvent.SHOW_TIP2, RandomTools.Choice(comeOnTips));
                tipEnergy = 0;
            }
        }
        // Cleared only after both sums have used it, so that each crop counts in one tick.
        tempHarestCount = 0;
    }
}
