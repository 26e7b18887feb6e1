/*
 * Writes the hero's clips as postures in text, set at points in time, which RunBodies hands to
 * ClipText. A posture is a list parted by semicolons: a bone with three angles, a bone and + with
 * a shift, or a bone and * with a size. New postures are made by hanging entries on a shared one,
 * where a later entry for the same bone and kind replaces the earlier. Mirror turns a posture to
 * the other side, Once, Round and Strike set postures in time, and All yields the clips.
 */
using Engine;

namespace Art;

/// <summary>
/// All that the hero can do. What he does before a run he does with his face to the camera, half a turn round. A strike is there
/// within a twentieth of a second and stands while he flies. Short arms stretch to be seen beside all that hair.
/// </summary>
static class RunHeroMoves
{
    /// <summary>
    /// They begin with a semicolon because they are hung on the end of a posture. Faces change by
    /// size: the eyes go to 0 as the wince goes to 1, so one vanishes and the other appears.
    /// </summary>
    const string Shout = "; shout* 1; mouth* 0", Hurt = "; wince* 1; eyes* 0; shout* 0.8; mouth* 0", Shut = "; wince* 1; eyes* 0";

    /// <summary>Ready to strike or to jump back.</summary>
    const string Guard = "hips+ 0 -0.09 0; hips 10 -18 0; chest 6 10 0; head -10 10 0; arm_right -30 0 34; forearm_right -86 0 0; arm_left -58 0 -26; forearm_left -74 0 0; "
        + "leg_left -34 0 -8; shin_left 34 0 0; foot_left 4 0 0; leg_right 18 0 12; shin_right 34 0 0; foot_right -6 0 0";

    /// <summary>
    /// The left leg and the right arm are ahead: a minus in the first angle brings a limb forward,
    /// so leg_left has -66 and leg_right 44. Shins bend with plus and forearms with minus; the
    /// other sign would bend the joint the wrong way.
    /// </summary>
    const string Stride = "hips+ 0 -0.05 0; hips 15 9 0; chest 8 -16 0; head -16 6 0; leg_left -66 0 0; shin_left 34 0 0; leg_right 44 0 0; shin_right 58 0 0; foot_right 30 0 0; "
        + "arm_left 52 0 -16; forearm_left -96 0 0; arm_right -62 0 16; forearm_right -92 0 0";
    /// <summary>
    /// Between two strides the left leg carries him while the right knee, bent by 112, swings
    /// through to lead the mirrored Stride. The hips rise from -0.05 to 0.07, which makes the bob
    /// of the run.
    /// </summary>
    const string Passing = "hips+ 0 0.07 0; hips 13 2 0; chest 7 -4 0; head -14 2 0; leg_left -6 0 0; shin_left 16 0 0; leg_right -24 0 0; shin_right 112 0 0; foot_right 20 0 0; "
        + "arm_left 10 0 -20; forearm_left -92 0 0; arm_right -8 0 20; forearm_right -92 0 0";

    const string Swept = "hips 32 0 0; chest 12 0 0; head -38 0 0; arm_left 74 0 -26; forearm_left -8 0 0; arm_right 74 0 26; forearm_right -8 0 0; hips+ 0 -0.12 0";

    /// <summary>At ease, one fist on the hip.</summary>
    const string Ease = "hips 0 180 0; chest -3 0 0; arm_right 14 0 42; forearm_right -74 0 -40; arm_left 0 0 -10; forearm_left -14 0 0; leg_left 0 0 -6; leg_right 0 0 7; hips+ 0 -0.01 0";

    const string Crouch = "hips+ 0 -0.28 0; hips 30 0 0; chest 14 0 0; head -26 0 0; leg_left -76 0 -8; shin_left 96 0 0; leg_right -40 0 8; shin_right 96 0 0; foot_right 26 0 0; arm_left 40 0 -24; forearm_left -30 0 0; arm_right 40 0 24; forearm_right -30 0 0";

    /// <summary>
    /// The head turns back what the body turns: -48 against 48 in the hips, and 34 against -16 and
    /// -22 in hips and chest, so he looks nearly straight ahead.
    /// </summary>
    const string Punch = "hips 48 -16 0; hips+ 0 0.12 0.1; chest 12 -22 0; head -48 34 0; arm_right* 1.3; arm_right -150 36 0; forearm_right 0 0 0; arm_left 30 0 -64; forearm_left -80 0 0; leg_left -46 0 -10; shin_left 96 0 0; leg_right 34 0 10; shin_right 8 0 0; foot_right 40 0 0";
    const string Kick = "hips -22 -36 14; hips+ 0 0.2 0.1; chest 22 20 0; head 0 20 0; leg_right -84 0 12; shin_right 0 0 0; foot_right -10 0 0; leg_left 10 0 -6; shin_left 104 0 0; arm_left -30 0 -74; forearm_left -40 0 0; arm_right 30 0 66; forearm_right -40 0 0";
    const string Hammer = "hips -8 0 0; hips+ 0 0.42 0.05; chest -24 0 0; head -6 0 0; arm_left* 1.4; arm_right* 1.4; arm_left -172 0 -24; forearm_left -20 0 0; arm_right -172 0 24; forearm_right -20 0 0; leg_left 26 0 -10; shin_left 84 0 0; leg_right 34 0 10; shin_right 70 0 0";
    const string Smash = "hips 40 0 0; hips+ 0 -0.2 0.1; chest 36 0 0; head -40 0 0; arm_left* 1.2; arm_right* 1.2; arm_left -60 0 14; forearm_left 0 0 0; arm_right -60 0 -14; forearm_right 0 0 0; leg_left -76 0 -14; shin_left 74 0 0; leg_right -40 0 14; shin_right 84 0 0";

    /// <summary>
    /// The hips bone rests at 0.82 in RunHero, so a shift of -0.66 leaves it at 0.16, near the
    /// thickness of his body: he lies on the ground and not in it.
    /// </summary>
    const string Lying = "hips+ 0 -0.66 -0.9; hips -88 0 0; head 12 0 20; arm_left 0 0 -86; arm_right 0 0 80; forearm_left 0 0 0; forearm_right 0 0 0; leg_left 0 0 -14; leg_right -30 0 12; shin_right 50 0 0" + Shut;

    /// <summary>The same to the other side.</summary>
    static string Mirror(string posture) => string.Join("; ", posture.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(one =>
    {
        // Words must be parted by one space, and an entry that is not a size needs three numbers,
        // or the reads below fail.
        string[] words = one.Split(' ');
        // Bones without a side keep their name but still have their numbers turned: "hips 15 9 0"
        // becomes "hips 15 -9 0".
        string part = words[0].Contains("_left") ? words[0].Replace("_left", "_right") : words[0].Replace("_right", "_left");
        // Sizes have no side, so what follows the name is copied as it stands, be it one number or
        // three.
        if (words.Length == 2 || part[^1] == '*') return part + one[words[0].Length..];
        static string Turned(string number) => number[0] == '-' ? number[1..] : number == "0" ? number : "-" + number;
        // A shift changes its first number; a rotation keeps the first and changes the other two.
        // So "hips+ 0.12 0.08 0" gives "hips+ -0.12 0.08 0", and "arm_left 52 0 -16" gives
        // "arm_right 52 0 16".
        return part[^1] == '+' ? $"{part} {Turned(words[1])} {words[2]} {words[3]}" : $"{part} {words[1]} {Turned(words[2])} {Turned(words[3])}";
    }));

    static Motion Once(string name, params (double at, string posture)[] frames) => new(name, false, frames);
    /// <summary>
    /// It repeats, so the last frame has to be the same as the first, or he would jerk at the seam.
    /// </summary>
    static Motion Round(string name, params (double at, string posture)[] frames) => new(name, true, frames);

    /// <summary>
    /// The blow stands for 0.33 seconds, from 0.05 to 0.38. Shout is hung on here, so blows are
    /// passed without it. The strikes share their end, a step of running and then Guard at 0.85.
    /// </summary>
    static Motion Strike(string name, string gather, string blow, string after) =>
        Once(name, (0, gather), (0.05, blow + Shout), (0.38, blow + Shout), (0.5, after), (0.62, Stride), (0.74, Mirror(Passing)), (0.85, Guard));

    public static IEnumerable<Motion> All()
    {
        // Two postures and their mirror images make a full cycle of two steps, and Stride at 0.44
        // closes the round.
        yield return Round("Run", (0, Stride), (0.11, Passing), (0.22, Mirror(Stride)), (0.33, Mirror(Passing)), (0.44, Stride));
        const string Reach = Swept + "; leg_left -72 0 0; shin_left 30 0 0; leg_right 56 0 0; shin_right 44 0 0; foot_right 40 0 0";
        const string Gather = Swept + "; hips+ 0 -0.04 0; leg_left -10 0 0; shin_left 24 0 0; leg_right -20 0 0; shin_right 110 0 0";
        yield return Round("Accelerate_Run", (0, Reach), (0.07, Gather), (0.14, Mirror(Reach)), (0.21, Mirror(Gather)), (0.28, Reach));

        yield return Round("Stand", (0, Guard), (0.28, Guard + "; hips+ 0 -0.18 0; leg_left -44 0 -8; shin_left 56 0 0; leg_right 8 0 12; shin_right 56 0 0; arm_left -50 0 -26; arm_right -36 0 34"), (0.56, Guard));
        // He begins facing the camera and ends running away from it, so the second angle of the
        // hips falls from 180 over 150 and 40 to 0 in Crouch.
        yield return Once("GO_01", (0, Ease), (0.14, Ease + "; hips 12 150 0; hips+ 0 -0.2 0; leg_left -40 0 -8; shin_left 70 0 0; leg_right -40 0 8; shin_right 70 0 0"), (0.36, "hips 10 40 0; hips+ 0 0.16 0; leg_left -30 0 0; shin_left 70 0 0; leg_right -20 0 0; shin_right 60 0 0; arm_left -40 0 -60; arm_right -40 0 60"),
            (0.56, Crouch), (0.7, Stride));

        yield return Once("Back", (0, "hips -10 0 0; hips+ 0 -0.12 0; leg_left -60 0 0; shin_left 30 0 0; leg_right -20 0 0; shin_right 60 0 0; arm_left -70 0 -30; arm_right -70 0 30; forearm_left -40 0 0; forearm_right -40 0 0"),
            (0.18, "hips -24 0 0; hips+ 0 0.34 0; chest -4 0 0; head 16 0 0; leg_left -74 0 -10; shin_left 40 0 0; leg_right -60 0 10; shin_right 60 0 0; arm_left -60 0 -76; arm_right -60 0 76; forearm_left -20 0 0; forearm_right -20 0 0"),
            (0.36, "hips 26 -26 0; hips+ 0 -0.3 0; head -28 24 0; leg_left -88 0 -16; shin_left 60 0 0; leg_right 20 0 24; shin_right 70 0 0; arm_left 20 0 -70; forearm_left -10 0 0; arm_right -34 0 30; forearm_right -10 0 0"),
            (0.6, Guard));

        // The first one misses.
        yield return Once("Attack_01", (0, "hips 10 30 0; chest 0 30 0; arm_right 20 0 50; forearm_right -100 0 0; leg_left -40 0 0; shin_left 40 0 0; leg_right 30 0 0; shin_right 40 0 0"),
            (0.1, "hips 16 -30 0; chest 10 -40 0; head -10 50 0; arm_right -100 40 0; forearm_right -10 0 0; arm_left 30 0 -40; forearm_left -90 0 0; leg_left -50 0 0; shin_left 40 0 0; leg_right 36 0 0; shin_right 30 0 0" + Shout), (0.4, Stride));
        yield return Strike("Attack_02", "hips 20 30 0; chest 0 40 0; arm_right 40 0 40; forearm_right -110 0 0; leg_left -50 0 0; shin_left 80 0 0", Punch, "hips 24 10 0; hips+ 0 -0.16 0; arm_right -70 0 20; forearm_right -30 0 0; leg_left -70 0 0; shin_left 60 0 0; leg_right 30 0 0; shin_right 60 0 0");
        yield return Strike("Attack_03", "hips 0 40 0; leg_right -60 0 0; shin_right 110 0 0; arm_left -20 0 -40; arm_right -20 0 40", Kick, Guard + "; hips+ 0 -0.24 0; hips 20 -60 0");
        // Attack_02 with the other arm. Gather and blow go through Mirror, but the third posture
        // is written out as a mirror image, so a change to the one in Attack_02 has to be made
        // here by hand.
        yield return Strike("Attack_04", Mirror("hips 20 30 0; chest 0 40 0; arm_right 40 0 40; forearm_right -110 0 0; leg_left -50 0 0; shin_left 80 0 0"), Mirror(Punch), "hips 24 -10 0; hips+ 0 -0.16 0; arm_left -70 0 -20; forearm_left -30 0 0; leg_right -70 0 0; shin_right 60 0 0; leg_left 30 0 0; shin_left 60 0 0");
        // Strike holds one blow, but this one has two parts: he hangs with both fists up until
        // 0.3, then drops from 0.5 to -0.2 within 0.08 seconds.
        yield return Once("Attack_05", (0, Crouch), (0.07, Hammer + Shout), (0.3, Hammer + "; hips+ 0 0.5 0.1" + Shout), (0.38, Smash + Shout), (0.55, Smash), (0.85, Guard));

        yield return Once("Hit_01", (0, "hips -16 10 0; chest -18 0 0; head -22 -14 8; hips+ 0 -0.05 -0.1; arm_left -50 0 -60; arm_right -50 0 60; leg_left -40 0 0; shin_left 30 0 0; leg_right 10 0 8; shin_right 30 0 0" + Hurt),
            (0.12, "hips -20 12 0; chest -14 0 0; head -8 -14 8; hips+ 0 -0.12 -0.16; arm_left -40 0 -60; arm_right -40 0 60; leg_left -50 0 0; shin_left 40 0 0; leg_right 14 0 8; shin_right 40 0 0" + Hurt), (0.36, Guard + Shut));
        // He lands at 0.5, bounces once as the hips go from -0.66 to -0.5, and lies still from
        // 0.76 to 1.4.
        yield return Once("Die", (0, "hips -24 0 0; chest -18 0 0; head -20 0 0; arm_left -70 0 -60; arm_right -70 0 60" + Hurt),
            (0.28, "hips+ 0 0.5 -0.5; hips -62 0 0; chest -12 0 0; head 10 0 0; arm_left -120 0 -60; arm_right -120 0 60; leg_left -50 0 -8; shin_left 30 0 0; leg_right -30 0 8; shin_right 20 0 0" + Hurt),
            (0.5, Lying + "; leg_left -50 0 -14; head 30 0 0"), (0.62, Lying + "; hips+ 0 -0.5 -0.98; leg_left -30 0 -14"), (0.76, Lying), (1.4, Lying));

        const string Leap = "hips 12 0 0; hips+ 0 0.05 0; head -12 0 0; leg_left -88 0 0; shin_left 74 0 0; leg_right 38 0 0; shin_right 40 0 0; foot_right 40 0 0; arm_left 50 0 -50; forearm_left -40 0 0; arm_right -100 0 30; forearm_right -40 0 0";
        yield return Once("Jump", (0, Stride), (0.12, Leap), (0.46, Leap), (0.7, Stride));
        // A somersault: the first angle of the hips runs 30, 100, 240, 360, 372. It counts on past
        // the full turn, since going from 360 to a plain 12 would be a whole turn back.
        yield return Once("Jump_03", (0, Crouch), (0.14, "hips 100 0 0; hips+ 0 0.2 0; leg_left -100 0 0; shin_left 110 0 0; leg_right -100 0 0; shin_right 110 0 0; arm_left -60 0 0; arm_right -60 0 0"),
            (0.34, "hips 240 0 0; hips+ 0 0.2 0; leg_left -100 0 0; shin_left 110 0 0; leg_right -100 0 0; shin_right 110 0 0; arm_left -60 0 0; arm_right -60 0 0"), (0.54, "hips 360 0 0; leg_left -30 0 0; shin_left 40 0 0; leg_right 20 0 0; shin_right 30 0 0; arm_left -40 0 -70; arm_right -40 0 70"), (0.7, "hips 372 0 0; leg_left -66 0 0; shin_left 34 0 0; leg_right 44 0 0; shin_right 58 0 0"));
        const string Soar = "hips 6 0 0; hips+ 0 0.1 0; chest -10 0 0; head -14 0 0; arm_right* 1.4; arm_right -172 0 34; forearm_right 0 0 0; arm_left 20 0 -24; forearm_left -70 0 0; leg_left -50 0 0; shin_left 90 0 0; leg_right 12 0 0; shin_right 10 0 0; foot_right 50 0 0";
        yield return Once("BigJump", (0, Crouch), (0.08, Soar + Shout), (0.5, Soar), (0.8, Soar + "; hips 10 0 0"));
        const string Drop = "hips 14 0 0; head -20 0 0; arm_left -130 0 -46; arm_right -130 0 46; forearm_left -20 0 0; forearm_right -20 0 0; leg_left -56 0 -8; shin_left 70 0 0; leg_right 6 0 8; shin_right 44 0 0";
        yield return Round("Fall", (0, Drop), (0.16, Drop + "; arm_left -105 0 -66; arm_right -150 0 40; leg_left -48 0 -8"), (0.32, Drop));
        const string Ball = "hips+ 0 -0.42 0; chest 50 0 0; head 20 0 0; leg_left -126 0 0; shin_left 126 0 0; leg_right -126 0 0; shin_right 126 0 0; arm_left -70 0 0; forearm_left -60 0 0; arm_right -70 0 0; forearm_right -60 0 0";
        // Ball names no angle for the hips, so the frames add their own. The roll ends at 374, a
        // full turn and 14, close to the 15 of Stride.
        yield return Once("Roll", (0, Crouch), (0.08, Ball + "; hips 90 0 0"), (0.22, Ball + "; hips 210 0 0"), (0.36, Ball + "; hips 330 0 0"), (0.5, "hips 374 9 0; hips+ 0 -0.05 0; chest 8 -16 0; head -16 6 0; leg_left -66 0 0; shin_left 34 0 0; leg_right 44 0 0; shin_right 58 0 0; arm_left 52 0 -16; forearm_left -96 0 0; arm_right -62 0 16; forearm_right -92 0 0"));
        const string Slide = "hips+ 0 -0.58 0; hips -54 24 0; chest 24 0 0; head 26 0 0; leg_left -52 0 0; shin_left 8 0 0; leg_right -30 0 14; shin_right 96 0 0; arm_left 60 0 -50; forearm_left -10 0 0; arm_right -40 0 60; forearm_right -40 0 0";
        yield return Once("Downslide", (0, Stride), (0.1, Slide), (0.55, Slide), (0.8, Stride));
        const string Climb = "hips 4 0 0; head -24 0 0; arm_left -168 0 -14; forearm_left -10 0 0; arm_right -96 0 14; forearm_right -90 0 0; leg_left -20 0 -6; shin_left 30 0 0; leg_right -84 0 8; shin_right 100 0 0";
        yield return Round("Ladder", (0, Climb), (0.22, Mirror(Climb)), (0.44, Climb));

        // The floor turns, and he skates against it.
        const string Lean = "hips+ 0 -0.16 0; hips 10 -40 -16; chest 4 -14 -8; head -8 44 10; leg_left -30 0 -30; shin_left 50 0 0; leg_right 0 0 34; shin_right 16 0 0; arm_left -40 0 -80; forearm_left -20 0 0; arm_right -30 0 64; forearm_right -30 0 0";
        // Left is written and right is its mirror, and three pairs share the movement at different
        // lengths. Lean stands until 0.7 of the time: of 0.42 seconds that is 0.294, which leaves
        // 0.126 to return to Guard. RunBodies names the clip files after these names, so a changed
        // letter gives another file.
        foreach ((string left, string right, double seconds) in new[] { ("ChangeRoad_Left", "ChangeRoad_Rihgt", 0.42), ("TurnLeft", "TurnRight", 0.32), ("Jump_TurnLeft", "Jump_TurnRight", 0.36) })
        {
            yield return Once(left, (0, Guard), (0.08, Lean), (seconds * 0.7, Lean), (seconds, Guard));
            yield return Once(right, (0, Guard), (0.08, Mirror(Lean)), (seconds * 0.7, Mirror(Lean)), (seconds, Guard));
        }

        // He blinks within 0.08 seconds, with the eyes flat at 1.24. The full sizes at 1.2 and
        // 1.28 are needed, or the eyes would begin to close at 0.8.
        yield return Round("Show_01", (0, Ease), (0.8, Ease + "; chest -5 0 0; chest* 1.02; head 2 0 3; arm_left 0 0 -13"), (1.2, Ease + "; eyes* 1"), (1.24, Ease + "; eyes* 1 0.08 1"), (1.28, Ease + "; eyes* 1"), (1.6, Ease));
        // Guard has -18 for the hips, and half a turn more makes 162, which faces the camera.
        // Turned has to be hung on after Guard, so that its angle replaces the other.
        const string Turned = "; hips 10 162 0", Jab = "hips+ 0 -0.08 0; leg_left -34 0 -8; shin_left 34 0 0; leg_right 18 0 12; shin_right 34 0 0; chest 0 30 0; arm_right -92 0 0; forearm_right 0 0 0; arm_left -40 0 -26; forearm_left -110 0 0";
        yield return Once("Show_02", (0, Ease), (0.25, Guard + Turned), (0.35, Jab + Turned + Shout), (0.48, Guard + Turned), (0.58, Mirror(Jab) + Turned + Shout), (0.75, Guard + Turned), (0.95, Ease + "; arm_right -150 0 30; forearm_right -10 0 0" + Shout), (1.5, Ease + "; arm_right -154 0 26; forearm_right -14 0 0"), (1.8, Ease));
        const string Cheer = "hips 0 180 0; chest -10 0 0; head -8 0 0; arm_left* 1.25; arm_right* 1.25; arm_left -168 0 -20; arm_right -168 0 20; forearm_left -10 0 0; forearm_right -10 0 0";
        const string Up = Cheer + "; hips+ 0 0.42 0; leg_left -20 0 -20; shin_left 60 0 0; leg_right 10 0 20; shin_right 50 0 0" + Shout, Down = Cheer + "; hips+ 0 -0.14 0; leg_left -40 0 -8; shin_left 70 0 0; leg_right -40 0 8; shin_right 70 0 0; arm_left -120 0 -50; arm_right -120 0 50";
        yield return Once("Upgrade", (0, Ease), (0.16, Down), (0.4, Up), (0.66, Down), (1, Ease));
        yield return Round("Victory", (0, Down), (0.22, Up), (0.44, Down), (0.56, Cheer), (0.68, Down));
        // The hips turn from 180 over 360 to 540, which faces the camera again. The last frame
        // repeats 540, as the 180 in Ease would spin him back.
        yield return Once("ChangingRole", (0, Ease), (0.14, Down), (0.34, Up + "; hips 0 360 0"), (0.56, Down + "; hips 0 540 0"), (0.9, Ease + "; hips 0 540 0"));
        yield return Once("fright", (0, Ease), (0.08, "hips -14 180 0; hips+ 0 0.2 0; head -10 0 0; arm_left -100 0 -70; arm_right -100 0 70; forearm_left -60 0 0; forearm_right -60 0 0; leg_left 10 0 -16; leg_right 10 0 16" + Shout), (0.4, "hips -8 180 0; head 0 0 0; arm_left -70 0 -20; arm_right -70 0 20; forearm_left -100 0 0; forearm_right -100 0 0" + Shout), (0.8, Ease));
        // The two sways mirror each other about 180: 210 and 150, with tilt and shift reversed.
        // Mirror would make -210 of 210, the same heading as 150 but more than a full turn away
        // from 180.
        yield return Round("dance", (0, Down), (0.2, Ease + "; hips 0 210 -10; hips+ 0.12 0.08 0; arm_right -150 0 30; forearm_right -20 0 0; arm_left 20 0 -60"), (0.4, Down), (0.6, Ease + "; hips 0 150 10; hips+ -0.12 0.08 0; arm_left -150 0 -30; forearm_left -20 0 0; arm_right 20 0 60"), (0.8, Down));
        // One goes, the next one comes.
        yield return Once("ChangeRole_In", (0, Ease + "; hips+ 4 0 0"), (0.25, Up + "; hips+ 1.6 0.5 0"), (0.45, Down), (0.6, Ease));
        // Both go the same way: the new one comes in from 4 to 0, the old one leaves from 0 to -5.
        yield return Once("ChangeRole_Out", (0, Ease), (0.15, Down), (0.4, Up + "; hips+ -2 0.5 0"), (0.6, Ease + "; hips+ -5 0 0"));
        const string Knees = "hips 14 180 0; hips+ 0 -0.42 0; chest 24 0 0; head 26 0 0; leg_left -14 0 -8; shin_left 100 0 0; foot_left 30 0 0; leg_right -14 0 8; shin_right 100 0 0; foot_right 30 0 0; arm_left 0 0 -10; arm_right 0 0 10";
        // His fist beats down between 0.7 and 0.82, the arm going from -130 to -40 as the chest
        // bends; from 1.2 he stays still on his knees.
        yield return Once("Failure", (0, Ease), (0.3, Knees + Shut), (0.7, Knees + "; arm_right -130 0 20; chest 10 0 0" + Hurt), (0.82, Knees + "; arm_right -40 0 10; chest 34 0 0" + Hurt), (1.2, Knees + Shut), (2, Knees + Shut));
    }
}
