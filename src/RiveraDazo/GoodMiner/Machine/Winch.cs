/*
 * Redraws the claw each frame from the state, rope and angle that MachineCtrl holds. Update sets
 * rope, drum and jaws, then hands length and angle to Sound. Sound compares them with what the
 * last frame left in seen, lastLength and lastAngle, so those are stored only after it has run.
 */
namespace GoodMiner;

/// <summary>What the player sees and hears of the claw: the rope's length, the drum that turns, jaws that open and shut, ticks while it swings.</summary>
public class Winch : Component
{
    const float JawsOpen = 8, JawsShut = -10, DegreesUnit = 1.1f, CreakLength = 110;

    const int SmallStone = 5, BigStone = 7;

    public Rectangle rope;
    public Transform drum, crank;

    /// <summary>Flies up where the claw closes.</summary>
    public ParticleSystem dust;

    MachineStateBase seen;
    float lastLength, lastAngle, pulled, jaws = JawsOpen;

    public override void Update()
    {
        MachineCtrl claw = MachineCtrl.instance;
        // The line hangs down, so its y is negated. DeltaAngle turns 350 into -10, which gives the
        // two sides of the swing opposite signs.
        float length = -claw.line.anchoredPosition.y, angle = Maths.DeltaAngle(0, claw.lineRoot.localEulerAngles.z);
        rope.sizeDelta = new Vector2(rope.sizeDelta.x, length);
        drum.localEulerAngles = crank.localEulerAngles = new Vector3(0, 0, length * DegreesUnit);
        bool isShut = claw.CurState is MachineState_Shrink;
        jaws = Maths.MoveTowards(jaws, isShut ? JawsShut : JawsOpen, Clock.deltaTime * 500);
        claw.leftHook.transform.localEulerAngles = new Vector3(0, 0, -jaws);
        claw.rightHook.transform.localEulerAngles = new Vector3(0, 0, jaws);
        Sound(claw, length, angle);
        (seen, lastLength, lastAngle) = (claw.CurState, length, angle);
    }

    void Sound(MachineCtrl claw, float length, float angle)
    {
        bool isLoaded = claw.oreHookRoot.childCount > 0;
        switch (claw.CurState)
        {
            // A negative product means that the claw has crossed the middle since the last frame:
            // from -2 to 3 the angle grew, so it ticks.
            case MachineState_Normal when angle * lastAngle < 0:
                GI.AudioMgr.PlayEffect(angle > lastAngle ? "tick.mp3" : "tock.mp3");
                break;
            case MachineState_Extend when seen != claw.CurState:
                GI.AudioMgr.PlayEffect("throw.mp3");
                break;
            case MachineState_Shrink when seen != claw.CurState:
                pulled = 0;
                dust.Play();
                if (!isLoaded) GI.AudioMgr.PlayEffect("miss.mp3");
                else if (claw.oreHookRoot.GetComponentInChildren<OreView>().oreCtrl.data.Type is >= SmallStone and <= BigStone) GI.AudioMgr.PlayEffect("grunt.mp3");
                break;
            // The guard itself adds up the rope wound in, and only under a load. The first frame
            // of a pull goes to the case above, which zeroes the sum.
            case MachineState_Shrink when isLoaded && (pulled += lastLength - length) > CreakLength:
                pulled = 0;
                GI.AudioMgr.PlayEffect("creak.mp3");
                break;
        }
    }
}
