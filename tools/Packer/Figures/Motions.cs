/*
 * Builds the animation clips of a figure from key poses written as text. Of yields the clips for
 * one HeroMoves value and takes the three fighting ones from Blows, which calls Leap for the jump
 * attacks of Slash, Stab and Punch; Stance gives the rest pose for the same value. A clip is a
 * name, a flag and pairs of rising time and pose. In a pose, a bare part name is followed by turns
 * in degrees, a name with + by a shift and a name with * by a size. Poses are often a shared
 * constant plus appended entries, which relies on the later entry for a part replacing the earlier
 * one.
 */
namespace Packer.Figures;

/// <summary>
/// What every actor can do, and how each way of fighting differs. A blow gathers, bursts, goes a little too far and settles;
/// the hit falls where a clip is fastest.
/// </summary>
static class Motions
{
    /// <summary>
    /// These start with a separator because they are appended to a finished pose. They swap faces
    /// by size: shout* 1 with mouth* 0 brings the open mouth and takes away the closed one, and
    /// wince* 1 with eyes* 0 does the same for squeezed eyes. Setting one half of a pair alone
    /// would leave both or neither visible.
    /// </summary>
    const string Shout = "; shout* 1; mouth* 0", Hurt = "; wince* 1; eyes* 0; shout* 0.8; mouth* 0", Shut = "; wince* 1; eyes* 0";
    /// <summary>
    /// Flat on the back, with the hips tipped by -88 degrees. Death ends on this text and rise
    /// begins with it, so both must keep sharing it or the figure jumps as it starts to get up.
    /// </summary>
    const string Lying = "hips+ 0 -0.2 -0.55; hips -88 0 0; head -2 0 12; arm_left 0 0 -82; arm_right 0 0 82; leg_left 0 0 -16; leg_right 2 0 16" + Shut;

    /// <summary>How it stands when nothing happens.</summary>
    public static string Stance(HeroMoves moves) => moves switch
    {
        HeroMoves.Slash => "hips 0 12 0; head 0 -10 0; arm_right -22 0 44; forearm_right -36 0 0; hand_right 22 38 0; arm_left -38 0 -14; forearm_left -42 0 0; hand_left 75 0 0; leg_left -8 0 -4; leg_right 10 0 4",
        HeroMoves.Stab => "hips 6 -14 0; hips+ 0 -0.03 0; head -6 12 0; arm_right -25 0 30; forearm_right -55 0 0; arm_left -45 0 -24; forearm_left -50 0 0; leg_left -14 0 -6; leg_right 14 0 6",
        HeroMoves.Punch => "hips 5 10 0; head -5 -8 0; arm_right -42 0 22; forearm_right -70 0 0; arm_left -55 0 -20; forearm_left -75 0 0; leg_left -8 0 -8; leg_right 8 0 8",
        HeroMoves.Shoot => "hips 0 18 0; head 0 -16 0; arm_left -40 0 -18; forearm_left -25 0 0; arm_right -10 0 20; forearm_right -35 0 0; leg_left -8 0 -4; leg_right 8 0 4",
        HeroMoves.Cast => "arm_right -62 0 42; forearm_right -14 0 0; hand_right 74 0 -30; arm_left -15 0 -28; forearm_left -40 0 0",
        HeroMoves.Bless => "arm_right -64 0 40; forearm_right -16 0 0; hand_right 84 0 -32; arm_left -40 0 -10; forearm_left -60 0 0; head 0 0 4",
        _ => "chest 8 0 0; head -8 0 0; arm_right -12 0 8; forearm_right -22 0 0; arm_left -12 0 -8; forearm_left -22 0 0",
    };

    /// <summary>
    /// An iterator: nothing is built until the result is enumerated, and a second enumeration
    /// builds everything again. The motions whose flag is true (idle, run, stun, show) have the
    /// same pose at their first and last key, so they can repeat without a jump; change those two
    /// keys together.
    /// </summary>
    public static IEnumerable<Motion> Of(HeroMoves moves)
    {
        // The heavy breathe slowly. Nobody breathes in step with the next.
        double breath = moves switch { HeroMoves.Slam => 3.4, HeroMoves.Punch => 2.2, HeroMoves.Stab => 1.7, HeroMoves.Slash => 2.6, HeroMoves.Shoot => 2.3, HeroMoves.Cast => 2.9, _ => 2.5 };
        // Lifts Cast and Bless slightly off the ground while idle. Unlike the face pieces this one
        // goes in front of a pose, so it carries its separator at the end, and it is empty for the
        // other styles.
        string up = moves is HeroMoves.Cast or HeroMoves.Bless ? "hips+ 0 0.035 0; " : "";
        // Key times are shares of the breath, so the blink scales with it: Slam, at 3.4, is
        // fullest at 1.7, starts to close its eyes after 2.65, has them shut at 2.75 and open at
        // 2.86. The entry eyes* 1 before the blink holds them open until then; without it they
        // would have no key to close from.
        yield return new Motion("idle", true, (0, ""), (breath * 0.5, up + "chest* 1.035 1.02 1.05; chest -3 2 0; chest+ 0 0.012 0; head+ 0 0.01 0; leg_left+ 0 0 0"),
            (breath * 0.78, up + "eyes* 1; chest* 1.01 1.01 1.015"), (breath * 0.81, up + "eyes* 1 0.08 1"), (breath * 0.84, "eyes* 1"), (breath, ""));

        // Height of the jump to and from the target, used by forward and back alike. Stab flies up
        // to 1.1, while Slam barely leaves the ground at 0.16.
        double leap = moves switch { HeroMoves.Stab => 1.1, HeroMoves.Slam => 0.16, _ => 0.45 };
        // The numbers go into the pose text, so they are formatted by Figure.Text first. The
        // second is the height on the way down, 60 percent of the peak: 1.1 gives 0.66 and 0.45
        // gives 0.27.
        string high = Figure.Text(leap), lower = Figure.Text(leap * 0.6);
        // Crouch, peak at 0.2, then the legs change sides in the air before landing. The last key
        // is a crouched stride and not the empty pose that ends back, so the clip that follows
        // takes over from bent legs.
        yield return new Motion("forward", false, (0, ""), (0.09, "hips+ 0 -0.1 -0.05; hips 14 0 0; leg_left -25 0 0; leg_right 20 0 0; arm_left 25 0 -25; arm_right 25 0 25"),
            (0.2, $"hips+ 0 {high} 0.04; hips 24 0 0; head -16 0 0; leg_left -50 0 0; leg_right 50 0 0; arm_left 45 0 -35; arm_right 50 0 35" + Shout),
            (0.29, $"hips+ 0 {lower} 0; hips 14 0 0; head -10 0 0; leg_left 35 0 0; leg_right -45 0 0; arm_left 30 0 -30; arm_right 20 0 30"), (0.4, "hips+ 0 -0.08 0; hips 10 0 0; leg_left 15 0 0; leg_right -22 0 0"));
        // The same peak height as forward, but with both legs swung to the front and the hips
        // leaning back. The landing at 0.36 dips to -0.09 before the figure straightens into the
        // empty pose.
        yield return new Motion("back", false, (0, ""), (0.08, "hips+ 0 -0.1 0; hips 10 0 0; leg_left -18 0 0; leg_right -18 0 0"),
            (0.22, $"hips+ 0 {high} 0; hips -12 0 0; head 8 0 0; leg_left -40 0 -6; leg_right -28 0 6; arm_left -30 0 -60; arm_right -30 0 60"),
            (0.36, "hips+ 0 -0.09 0; hips 8 0 0; leg_left -14 0 -6; leg_right -14 0 6"), (0.5, ""));

        // The two strides of a run. The legs trade their angles exactly, -52 against 46, but the
        // arms do not: the left one swings over 78 degrees, from 34 to -44, and the right one over
        // 40, from -30 to 10. Neither text sets hips+, which leaves the height to the keys below.
        const string Step = "hips 12 0 0; head -8 0 0; leg_left -52 0 0; leg_right 46 0 0; arm_left 34 0 -18; arm_right -30 0 22", Other = "hips 12 0 0; head -8 0 0; leg_left 46 0 0; leg_right -52 0 0; arm_left -44 0 -18; arm_right 10 0 22";
        // Two steps of 0.24 each. The body is lowest, -0.05, when the legs are spread and highest,
        // 0.07, when they pass each other; the first stride is repeated at 0.48 to close the
        // circle.
        yield return new Motion("run", true, (0, Step + "; hips+ 0 -0.05 0"), (0.12, "hips 14 0 0; head -10 0 0; hips+ 0 0.07 0; leg_left 4 0 0; leg_right 8 0 0"),
            (0.24, Other + "; hips+ 0 -0.05 0"), (0.36, "hips 14 0 0; head -10 0 0; hips+ 0 0.07 0; leg_left 8 0 0; leg_right 4 0 0"), (0.48, Step + "; hips+ 0 -0.05 0"));

        // The blows are passed on one by one because an iterator cannot return the array as a
        // whole.
        foreach (Motion blow in Blows(moves)) yield return blow;

        // The hips tip furthest at 0.05, at once after the blow, while the body still slides back
        // from -0.16 to -0.2. At 0.3 it swings past upright to 6 degrees forward, and the eyes
        // open by halves: shut, then 0.5 at 0.36, then the empty pose.
        yield return new Motion("hit", false, (0, ""), (0.05, "hips+ 0 -0.02 -0.16; hips -14 0 0; chest -16 10 0; head -20 -12 6; arm_left -50 0 -50; arm_right -50 0 50; leg_left -22 0 0; leg_right 12 0 0" + Hurt),
            (0.13, "hips+ 0 -0.05 -0.2; hips -12 0 0; chest -10 6 0; head 4 -8 4; arm_left -35 0 -40; arm_right -35 0 40; leg_left -24 0 0; leg_right 14 0 0" + Hurt),
            (0.3, "hips+ 0 -0.03 -0.03; hips 6 0 0; chest 8 0 0; head 6 0 0" + Shut), (0.36, "hips+ 0 -0.01 0; hips 4 0 0; eyes* 1 0.5 1"), (0.5, ""));

        // Thrown up, down on the back, one small bounce, still.
        yield return new Motion("death", false, (0, ""), (0.07, "hips+ 0 0.02 -0.12; hips -20 0 0; chest -18 0 0; head -22 0 0; arm_left -70 0 -60; arm_right -70 0 60" + Hurt),
            (0.3, "hips+ 0 0.3 -0.3; hips -55 0 0; chest -10 0 0; head 10 0 0; arm_left -110 0 -70; arm_right -110 0 70; leg_left -40 0 -8; leg_right -25 0 8" + Hurt),
            (0.52, "hips+ 0 -0.17 -0.5; hips -86 0 0; head -6 0 0; arm_left -20 0 -80; arm_right -20 0 80; leg_left -30 0 -10; leg_right -12 0 10" + Hurt),
            (0.64, "hips+ 0 -0.1 -0.54; hips -80 0 0; head 12 0 0; arm_left -40 0 -80; arm_right -40 0 80; leg_left -45 0 -10; leg_right -25 0 10" + Shut),
            (0.78, "hips+ 0 -0.19 -0.55; hips -88 0 0; head -4 0 8; arm_left 0 0 -85; arm_right 0 0 85; leg_left -4 0 -14; leg_right 2 0 14" + Shut),
            (1.1, Lying));
        // A start, a swing of the legs, and up with both arms.
        yield return new Motion("rise", false, (0, Lying), (0.14, Lying + "; chest 14 0 0; head 18 0 0; leg_left -50 0 -10; leg_right -44 0 10"),
            (0.32, "hips+ 0 -0.2 -0.12; hips 24 0 0; chest 14 0 0; head 4 0 0; arm_left 30 0 -40; arm_right 30 0 40; leg_left -44 0 -8; leg_right -44 0 8" + Shut),
            (0.5, "hips+ 0 0.26 0; hips -8 0 0; chest -10 0 0; head -12 0 0; arm_left -160 0 -50; arm_right -160 0 50; leg_left 14 0 -12; leg_right 10 0 12" + Shout),
            (0.66, "hips+ 0 -0.1 0; hips 8 0 0; arm_left -60 0 -40; arm_right -60 0 40; leg_left -16 0 -6; leg_right -16 0 6" + Shout), (0.95, ""));

        // Arms, hands and legs are spelled out even where they are zero, because the stances bend
        // them to hold a weapon. Leaving out hand_left 0 0 0, for instance, would let the 75
        // degrees from the stance of Slash through.
        const string Dizzy = "arm_left 4 0 -12; arm_right 4 0 12; forearm_left -8 0 0; forearm_right -8 0 0; hand_left 0 0 0; hand_right 0 0 0; leg_left 0 0 -8; leg_right 0 0 8" + Shut;
        // The body sways in a circle, a quarter every 0.35: the sideways lean of the hips runs 7,
        // 0, -7, 0, 7 while the forward lean runs 8, 13, 8, 2, 8. The head leans the same way with
        // larger angles, so it seems to roll.
        yield return new Motion("stun", true, (0, Dizzy + "; hips 8 0 7; chest 6 0 5; head 12 0 14"), (0.35, Dizzy + "; hips 13 0 0; chest 8 0 0; head 22 0 0; hips+ 0 -0.03 0.02"),
            (0.7, Dizzy + "; hips 8 0 -7; chest 6 0 -5; head 12 0 -14"), (1.05, Dizzy + "; hips 2 0 0; chest 0 0 0; head -2 0 0; hips+ 0 0.01 -0.03"), (1.4, Dizzy + "; hips 8 0 7; chest 6 0 5; head 12 0 14"));

        // Short arms have to stretch to be seen beside a big head.
        const string Cheer = "head -12 0 0; chest -8 0 0; arm_left* 1.3; arm_right* 1.3; arm_left -165 0 -62; forearm_left 0 0 0; arm_right -165 0 62; forearm_right 0 0 0; hips 0 0 0" + Shout;
        // Two hops in one round, a high one up to 0.24 and a small one that only reaches -0.02. On
        // each landing the appended arm entries replace the -165 degrees of Cheer by -120, so the
        // arms pump with the hops.
        yield return new Motion("show", true, (0, Cheer + "; hips+ 0 -0.09 0; leg_left -12 0 -6; leg_right -12 0 6; arm_left -120 0 -40; arm_right -120 0 40"), (0.2, Cheer + "; hips+ 0 0.22 0; leg_left 18 0 -14; leg_right 12 0 14"),
            (0.3, Cheer + "; hips+ 0 0.24 0; leg_left 24 0 -16; leg_right 16 0 16"), (0.5, Cheer + "; hips+ 0 -0.09 0; leg_left -12 0 -6; leg_right -12 0 6; arm_left -120 0 -40; arm_right -120 0 40"),
            (0.62, Cheer + "; hips+ 0 -0.02 0"), (0.8, Cheer + "; hips+ 0 -0.09 0; leg_left -12 0 -6; leg_right -12 0 6; arm_left -120 0 -40; arm_right -120 0 40"));
        // After a dip with closed eyes the right arm goes up and stays there from 0.34 to 0.75.
        // The two keys differ by a degree or two, so the held pose keeps drifting and does not
        // freeze.
        yield return new Motion("ready", false, (0, ""), (0.2, "hips+ 0 -0.12 0; hips 18 0 0; head 10 0 0; arm_left -20 0 -10; arm_right -20 0 10; leg_left -18 0 -6; leg_right -18 0 6" + Shut),
            (0.34, "hips+ 0 0.08 0; hips -8 0 0; chest -12 0 0; head -12 0 0; arm_left 10 0 -55; arm_right* 1.3; arm_right -150 0 58; forearm_right -10 0 0; hand_right 0 0 0" + Shout),
            (0.75, "hips+ 0 0.01 0; hips -6 0 0; chest -10 0 0; head -10 0 0; arm_left 10 0 -50; arm_right* 1.3; arm_right -152 0 58; forearm_right -12 0 0; hand_right 0 0 0" + Shout), (1, ""));
    }

    /// <summary>
    /// Returns three clips for each style, named attack, skill and special, so a caller can use the
    /// same names whatever the fighter. In the poses where hips and chest twist, the head turns
    /// against them to keep the face on the target: the backswing of Slash has 38 + 32 - 62 = 8
    /// degrees left. Change one of the three and the others have to follow.
    /// </summary>
    static Motion[] Blows(HeroMoves moves)
    {
        switch (moves)
        {
            case HeroMoves.Slash:
            {
                const string Back = "hips+ 0 -0.06 -0.1; hips 0 38 0; chest -8 32 0; head 4 -62 0; arm_right -150 30 25; forearm_right -60 0 0; arm_left -70 -10 -10; leg_left -22 0 0; leg_right 14 0 0";
                // The arm is also stretched to 1.25 here, so the strike reaches further than the
                // windup. Leap uses this same pose for its landing, so a change shows in both
                // attack and special.
                const string Cut = "hips+ 0 -0.12 0.26; hips 14 -34 0; chest 16 -36 0; head -14 58 0; arm_right* 1.25; arm_right -58 -50 0; forearm_right -8 0 0; hand_right 35 0 0; arm_left 20 0 -50; leg_left -38 0 0; leg_right 42 0 0" + Shout;
                // The overshoot: the cut carried a few degrees on, hips from -34 to -42, with the
                // arm already shrinking back to 1.2.
                const string Past = "hips+ 0 -0.13 0.28; hips 17 -42 0; chest 18 -46 0; head -16 70 0; arm_right* 1.2; arm_right -35 -62 -6; forearm_right -12 0 0; hand_right 45 0 0; arm_left 28 0 -58; leg_left -40 0 0; leg_right 46 0 0" + Shout;
                // In the attack the big change lies between 0.27 and 0.34; longer gaps there would
                // make the stroke slower and later. The skill spins once, so its angles run on
                // below -360 and do not wrap: Cut's -34 becomes -394. It ends at -348, which is
                // the stance's 12 less a full turn. An empty pose there would make the figure
                // unwind the whole spin.
                return
                [
                    new("attack", false, (0, ""), (0.18, Back), (0.27, Back + "; hips+ 0 -0.08 -0.12"), (0.34, Cut), (0.41, Past), (0.54, Past + "; hips+ 0 -0.12 0.26"), (0.8, "")),
                    new("skill", false, (0, ""), (0.2, Back), (0.27, Back + "; hips+ 0 -0.14 -0.1"), (0.36, "hips+ 0 0.3 0.1; hips 10 -120 0; arm_right -90 0 60; forearm_right 0 0 0; hand_right 0 0 0; arm_left -20 0 -70; leg_left -40 0 0; leg_right 30 0 0" + Shout),
                        (0.46, "hips+ 0 0.26 0.25; hips 10 -270 0; arm_right -90 0 60; forearm_right 0 0 0; hand_right 0 0 0; arm_left -20 0 -70" + Shout), (0.56, Cut + "; hips 16 -394 0"), (0.63, Past + "; hips 19 -404 0"), (0.78, Past + "; hips 17 -400 0"), (1.05, "hips 0 -348 0")),
                    Leap("arm_right* 1.25; arm_right -170 0 56; forearm_right -30 0 0; arm_left -150 0 -20; hand_left 0 0 0", Cut),
                ];
            }
            case HeroMoves.Stab:
            {
                // Both the windup of the attack and the skill's crouch; it is entered twice in a
                // row in each, which holds the figure still for a moment before it darts.
                const string Low = "hips+ 0 -0.14 -0.12; hips 22 30 0; head -20 -30 0; arm_right 40 0 30; forearm_right -80 0 0; arm_left -60 0 -20; leg_left -40 0 0; leg_right 20 0 0";
                const string One = "hips+ 0 -0.1 0.32; hips 20 -40 0; chest 4 -14 0; head -18 50 0; arm_right -92 -20 0; forearm_right 0 0 0; hand_right 78 0 0; arm_left 40 0 -30; leg_left -45 0 0; leg_right 50 0 0" + Shout;
                // The mirror of the first thrust, with the left arm and the other leg in front. It
                // also reaches further, 0.38 instead of 0.32, so the second stab steps on into the
                // target.
                const string Two = "hips+ 0 -0.08 0.38; hips 20 42 0; chest 4 14 0; head -18 -52 0; arm_left -92 20 0; forearm_left 0 0 0; hand_left 78 0 0; arm_right 40 0 40; leg_left 45 0 0; leg_right -45 0 0" + Shout;
                // The skill is a somersault about the sideways axis, so the hips count up through
                // 150 and 330 to 392, a full turn plus 32. The last key is 366, the stance's lean
                // of 6 plus 360, with its twist of -14; an empty pose would roll the figure
                // backwards.
                return
                [
                    new("attack", false, (0, ""), (0.15, Low), (0.22, Low), (0.27, One), (0.34, One), (0.41, Two), (0.46, Two + "; hips+ 0 -0.09 0.42"), (0.55, Two), (0.78, "")),
                    new("skill", false, (0, ""), (0.16, Low), (0.22, Low), (0.34, "hips+ 0 0.42 0.15; hips 150 0 0; head 20 0 0; leg_left -80 0 0; leg_right -80 0 0; arm_left -60 0 -50; arm_right -60 0 50"),
                        (0.46, "hips+ 0 0.32 0.3; hips 330 0 0; leg_left -50 0 0; leg_right -50 0 0; arm_left -170 0 -20; arm_right -170 0 20" + Shout), (0.55, "hips+ 0 -0.16 0.42; hips 392 0 0; head -24 0 0; arm_left -60 20 0; arm_right -60 -20 0; hand_left 30 0 0; hand_right 30 0 0; leg_left -50 0 -8; leg_right 10 0 8" + Shout),
                        (0.72, "hips+ 0 -0.14 0.4; hips 386 0 0; head -20 0 0; arm_left -50 20 0; arm_right -50 -20 0; leg_left -46 0 -8; leg_right 10 0 8"), (1, "hips 366 -14 0")),
                    Leap("arm_right -170 0 20; arm_left -170 0 -20; forearm_left -20 0 0; forearm_right -20 0 0", One),
                ];
            }
            case HeroMoves.Punch:
            {
                const string Load = "hips+ 0 -0.08 -0.12; hips 6 42 0; chest -4 26 0; head -4 -60 0; arm_right 35 0 40; forearm_right -105 0 0; arm_left -80 0 -10; leg_left -26 0 -6; leg_right 18 0 6";
                // Arm and fist grow to 1.3 and 1.35 for the moment of impact, while the left
                // forearm folds to -95 to pull the other fist in.
                const string Fist = "hips+ 0 -0.1 0.34; hips 16 -42 0; chest 10 -30 0; head -18 62 0; arm_right* 1.3; arm_right -96 -6 0; forearm_right 4 0 0; arm_left 30 0 -30; forearm_left -95 0 0; leg_left -42 0 0; leg_right 46 0 0; hand_right* 1.35" + Shout;
                // The appended hand_right* 1.1 lets the fist shrink before the arm returns. The
                // skill is an uppercut from a crouch of -0.22 up to 0.42; it turns no further than
                // -90 degrees, so it can close with the empty pose. The special lands on a pose of
                // its own, with both fists.
                return
                [
                    new("attack", false, (0, ""), (0.2, Load), (0.3, Load + "; hips+ 0 -0.1 -0.16"), (0.36, Fist), (0.42, Fist + "; hips+ 0 -0.11 0.4; chest 12 -36 0"), (0.56, Fist + "; hand_right* 1.1"), (0.82, "")),
                    new("skill", false, (0, ""), (0.2, Load + "; hips+ 0 -0.2 -0.05; hips 26 40 0"), (0.3, Load + "; hips+ 0 -0.22 -0.05; hips 28 42 0"),
                        (0.38, "hips+ 0 0.3 0.22; hips -12 -60 0; chest -16 -20 0; head -10 60 0; arm_right -170 0 10; forearm_right 0 0 0; hand_right* 1.4; arm_left 20 0 -30; leg_left 20 0 0; leg_right -50 0 0" + Shout),
                        (0.5, "hips+ 0 0.42 0.24; hips -14 -90 0; chest -16 -20 0; head -10 70 0; arm_right -176 0 6; forearm_right 0 0 0; hand_right* 1.3; leg_left 26 0 0; leg_right -30 0 0" + Shout), (0.7, "hips+ 0 -0.12 0.2; hips 12 -20 0"), (0.95, "")),
                    Leap("arm_right -170 0 15; arm_left -170 0 -15; forearm_left -40 0 0; forearm_right -40 0 0; hand_left* 1.2; hand_right* 1.2", "hips+ 0 -0.2 0.24; hips 34 0 0; head -26 0 0; arm_right -60 -10 0; arm_left -60 10 0; forearm_left 0 0 0; forearm_right 0 0 0; hand_left* 1.3; hand_right* 1.3; leg_left -50 0 -10; leg_right -50 0 10" + Shout),
                ];
            }
            case HeroMoves.Shoot:
            {
                // The body stands sideways, hips at 62 degrees, and the left arm is turned by -58
                // against it, so that it still points ahead.
                const string Aim = "hips 0 62 0; head 0 -58 0; arm_left -90 -58 0; forearm_left 0 0 0; arm_right -84 40 0; forearm_right 0 0 -95; leg_left -6 0 -14; leg_right 6 0 14";
                // The right forearm folds from -95 to -140 to pull back, and the eyes narrow to
                // 0.6.
                const string Drawn = "hips 0 68 0; hips+ 0 -0.03 -0.05; chest -4 4 0; head 2 -68 0; arm_left -92 -66 0; forearm_left 0 0 0; arm_right -84 78 0; forearm_right 0 0 -140; leg_left -8 0 -20; leg_right 8 0 20; eyes* 1 0.6 1";
                const string Loosed = "hips 0 74 0; hips+ 0 0 -0.1; chest -10 6 0; head 4 -78 0; arm_left -104 -66 0; forearm_left 0 0 0; arm_right -70 110 0; forearm_right 0 0 -30; leg_left -8 0 -20; leg_right 8 0 20" + Shout;
                // The shot is the short gap after the last Drawn key: 0.42 to 0.46 in the attack,
                // 0.44 to 0.48 in the skill, 0.9 to 0.95 in the special. The skill shoots in the
                // air, so its keys replace the hips+ of the constants. The special stays on the
                // ground and bends the chest to -27, which aims upwards.
                return
                [
                    new("attack", false, (0, ""), (0.14, Aim), (0.32, Drawn), (0.42, Drawn), (0.46, Loosed), (0.58, Loosed + "; arm_left -94 -66 0"), (0.85, "")),
                    new("skill", false, (0, ""), (0.12, Aim + "; hips+ 0 -0.14 0"), (0.26, Drawn + "; hips+ 0 0.4 -0.05; leg_left -50 0 -10; leg_right 20 0 10"), (0.44, Drawn + "; hips+ 0 0.46 -0.08; leg_left -56 0 -10; leg_right 24 0 10"),
                        (0.48, Loosed + "; hips+ 0 0.44 -0.16; leg_left -50 0 -10; leg_right 30 0 10"), (0.66, "hips+ 0 -0.12 -0.1; hips 8 20 0"), (0.95, "")),
                    new("special", false, (0, ""), (0.2, Aim + "; hips+ 0 -0.1 0"), (0.5, Drawn + "; chest -24 4 0; head -10 -66 0"), (0.9, Drawn + "; chest -27 4 0; head -12 -66 0; hips+ 0 -0.06 -0.08"), (0.95, Loosed + "; chest -34 6 0; hips+ 0 0.02 -0.2"), (1.15, Loosed + "; chest -26 6 0; hips+ 0 0 -0.16"), (1.5, "")),
                ];
            }
            case HeroMoves.Cast:
            // Both share the clips; only the attack asks which of the two it is.
            case HeroMoves.Bless:
            {
                const string Draw = "hips+ 0 -0.06 -0.08; hips -4 30 0; chest -8 10 0; head 6 -34 0; arm_right -20 30 50; forearm_right -70 0 0; hand_right 70 0 -20; arm_left -60 0 -10; forearm_left -50 0 0" + Shut;
                const string Point = "hips+ 0 0.07 0.16; hips 12 -24 0; chest 6 -14 0; head -10 34 0; arm_right -92 -6 0; forearm_right -4 0 0; hand_right 128 0 0; arm_left 30 0 -60; forearm_left -20 0 0; leg_left -18 0 0; leg_right 30 0 0" + Shout;
                const string High = "hips+ 0 0.2 0; hips -6 0 0; chest -10 0 0; head -14 0 0; arm_left* 1.3; arm_right* 1.3; arm_right -160 0 62; forearm_right -4 0 0; hand_right 170 0 0; arm_left -150 0 -62; forearm_left 0 0 0; leg_left 12 0 -6; leg_right 24 0 6" + Shout;
                // Cast strikes forward with Point and Bless lifts both arms with High. The choice
                // stands in brackets because + binds tighter than ?:, and without them the
                // appended entries would reach High alone. The last of them closes the mouth
                // again. The skill turns once and ends at 360, a whole turn from a stance that
                // leaves the hips untwisted.
                return
                [
                    new("attack", false, (0, ""), (0.24, Draw), (0.36, Draw + "; hips+ 0 -0.08 -0.1"), (0.43, moves == HeroMoves.Cast ? Point : High), (0.5, (moves == HeroMoves.Cast ? Point : High) + "; chest -2 -4 0"), (0.68, (moves == HeroMoves.Cast ? Point : High) + "; shout* 0; mouth* 1"), (0.95, "")),
                    new("skill", false, (0, ""), (0.22, Draw), (0.34, Draw + "; hips+ 0 -0.12 0"), (0.5, High + "; hips -6 180 0"), (0.66, High + "; hips -6 360 0; hips+ 0 0.26 0"), (0.8, High + "; hips -6 368 0; hips+ 0 0.24 0"), (1.15, "hips 0 360 0")),
                    new("special", false, (0, ""), (0.25, Draw + "; hips+ 0 -0.14 0; hips 20 0 0"), (0.5, High + "; hips+ 0 0.45 0"), (0.95, High + "; hips+ 0 0.52 0; arm_left -158 0 -36"), (1.03, Point + "; hips+ 0 0.3 0.2"), (1.2, Point + "; hips+ 0 0.26 0.2"), (1.4, "hips+ 0 -0.08 0; hips 8 0 0"), (1.65, "")),
                ];
            }
            // Slam and any value without a case of its own, matching the fallback in Stance.
            default:
            {
                const string Raised = "hips+ 0 0.04 -0.14; hips -14 0 0; chest -18 0 0; head 16 0 0; arm_right -185 0 10; arm_left -185 0 -10; forearm_left -30 0 0; forearm_right -30 0 0; leg_left -6 0 0; leg_right -6 0 0" + Shout;
                // Hips and chest fold forward by 24 + 34 = 58 degrees, and the head lifts by 40 to
                // keep the face visible.
                const string Down = "hips+ 0 -0.2 0.24; hips 24 0 0; chest 34 0 0; head -40 0 0; arm_right -62 0 4; arm_left -62 0 -4; forearm_left 0 0 0; forearm_right 0 0 0; leg_left -30 0 -6; leg_right -30 0 6" + Shout;
                const string Wide = "hips+ 0 -0.05 -0.06; hips 0 34 0; chest -4 34 0; head 0 -50 0; arm_right -70 60 20; forearm_right -20 0 0; arm_left -40 0 -20";
                const string Swept = "hips+ 0 -0.1 0.2; hips 8 -36 0; chest 14 -40 0; head -12 56 0; arm_right -76 -44 0; forearm_right 0 0 0; arm_left 20 0 -40; leg_left -24 0 0; leg_right 24 0 0" + Shout;
                // The slowest blows: the attack gathers until 0.54, falls in 0.09 and stays down
                // until 0.98. Between two Down keys the body bounces from -0.2 to -0.15 and back.
                // The special jumps to 0.95 and drops to -0.26 within 0.13, deeper than Down
                // itself, before it settles.
                return
                [
                    new("attack", false, (0, ""), (0.36, Raised), (0.54, Raised + "; hips+ 0 0.07 -0.18; chest -22 0 0"), (0.63, Down), (0.7, Down + "; hips+ 0 -0.15 0.24"), (0.78, Down), (0.98, Down), (1.35, "")),
                    new("skill", false, (0, ""), (0.34, Wide), (0.48, Wide + "; chest -4 40 0"), (0.58, Swept), (0.68, Swept + "; chest 16 -54 0"), (0.84, Swept + "; chest 14 -50 0"), (1.2, "")),
                    new("special", false, (0, ""), (0.3, "hips+ 0 -0.2 0; hips 20 0 0; arm_left 20 0 -30; arm_right 20 0 30; leg_left -26 0 -6; leg_right -26 0 6"), (0.55, Raised + "; hips+ 0 0.9 0; leg_left 20 0 -10; leg_right 20 0 10"), (0.75, Raised + "; hips+ 0 0.95 0.08; leg_left 26 0 -10; leg_right 26 0 10"),
                        (0.88, Down + "; hips+ 0 -0.26 0.24"), (0.96, Down + "; hips+ 0 -0.14 0.24"), (1.05, Down), (1.4, Down + "; hips+ 0 -0.18 0.2"), (1.85, "")),
                ];
            }
        }
    }

    /// <summary>High up, a breath in the air, and down on the target.</summary>
    static Motion Leap(string up, string down) => new("special", false, (0, ""), (0.2, "hips+ 0 -0.2 -0.05; hips 24 0 0; head -10 0 0; arm_left 35 0 -30; arm_right 35 0 30; leg_left -30 0 -6; leg_right -30 0 6" + Shut),
        (0.42, up + "; hips+ 0 0.75 0.05; hips -14 0 0; chest -14 0 0; leg_left 30 0 -6; leg_right -50 0 6" + Shout), (0.62, up + "; hips+ 0 0.84 0.1; hips -18 0 0; chest -16 0 0; leg_left 36 0 -6; leg_right -56 0 6" + Shout),
        (0.73, down), (0.8, down + "; hips+ 0 -0.2 0.3"), (1.05, down + "; hips+ 0 -0.14 0.28"), (1.4, ""));
}
