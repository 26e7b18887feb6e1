/*
 * Builds the hero's motions as timed lists of postures, each a text of entries parted by "; " with
 * a body part and three numbers. Ground yields the motions with fixed times, Leaps those whose
 * frames are shares of a given duration. Frames are made by adding entries to a base posture,
 * where a later entry for the same part is meant to replace the earlier one. Mirror and Pivot work
 * on that text, so its exact spacing matters to them.
 */
namespace Art;

/// <summary>How the hero runs, leaps and ends. In the air his arms follow the sight, which sweeps from above to below.</summary>
static class GunMoves
{
    /// <summary>
    /// The numbers are turns in degrees, but a name ending in "+" is a shift. A negative first
    /// number swings a leg or an arm forward, a positive one on the hips leans him forward.
    /// </summary>
    const string Stride = "hips+ 0 -0.05 0; hips 12 8 0; chest 8 -14 0; head -14 6 0; leg_left -62 0 0; shin_left 32 0 0; leg_right 42 0 0; shin_right 56 0 0; foot_right 28 0 0; arm_left 46 0 -10; forearm_left -92 0 0; arm_right -58 0 10; forearm_right -88 0 0";
    const string Passing = "hips+ 0 0.06 0; hips 10 2 0; chest 6 -4 0; head -12 2 0; leg_left -6 0 0; shin_left 16 0 0; leg_right -24 0 0; shin_right 106 0 0; foot_right 20 0 0; arm_left 8 0 -14; forearm_left -88 0 0; arm_right -8 0 14; forearm_right -88 0 0";

    /// <summary>At ease, guns low and crossed.</summary>
    const string Ease = "arm_left -24 0 14; forearm_left -54 0 20; arm_right -20 0 -14; forearm_right -60 0 -20; leg_left 0 0 -7; leg_right 0 0 8; head 4 0 0";

    const string Crouch = "hips+ 0 -0.3 0; hips 24 0 0; chest 14 0 0; head -20 0 0; leg_left -80 0 -6; shin_left 100 0 0; leg_right -44 0 6; shin_right 98 0 0; foot_right 24 0 0; arm_left -40 0 -10; arm_right -40 0 10";

    /// <summary>Stretched out as if he flew.</summary>
    const string Dive = "hips 74 0 0; chest 6 0 0; head -62 0 0; leg_left 12 0 -6; shin_left 14 0 0; foot_left 50 0 0; leg_right -28 0 6; shin_right 74 0 0; foot_right 40 0 0; arm_left -90 0 -8; arm_right -90 0 8";
    /// <summary>
    /// Tuck and Open have no turn of the hips, so a frame that goes through Pivot has to add one.
    /// </summary>
    const string Tuck = "chest 26 0 0; head 20 0 0; leg_left -112 0 -4; shin_left 118 0 0; leg_right -100 0 4; shin_right 118 0 0; arm_left -80 0 -8; arm_right -80 0 8";
    const string Open = "chest -12 0 0; head -14 0 0; leg_left -34 0 -12; shin_left 40 0 0; leg_right 30 0 12; shin_right 30 0 0; foot_right 40 0 0; arm_left -90 0 -8; arm_right -90 0 8";

    /// <summary>On his back, feet first.</summary>
    const string Lean = "hips -52 0 0; chest 16 0 0; head 26 0 0; leg_left -22 0 -4; shin_left 10 0 0; leg_right -58 0 4; shin_right 74 0 0; arm_left -90 0 -8; arm_right -90 0 8";
    const string Fallen = "hips+ 0 -0.66 -0.5; hips -88 0 0; head 16 0 24; arm_left 0 0 -80; arm_right 0 0 76; leg_left 0 0 -14; leg_right -26 0 12; shin_right 46 0 0";

    /// <summary>The same with the other foot in front.</summary>
    static string Mirror(string posture) => string.Join("; ", posture.Split("; ").Select(one =>
    {
        // Mirrored left to right, a shift changes the sign of its first number and a turn those of
        // its second and third: "arm_left 46 0 -10" becomes "arm_right 46 0 10". Parts without a
        // side keep their name.
        string[] w = one.Split(' ');
        string part = w[0].Contains("_left") ? w[0].Replace("_left", "_right") : w[0].Replace("_right", "_left");
        static string Turned(string number) => number[0] == '-' ? number[1..] : number == "0" ? number : "-" + number;
        return part[^1] == '+' ? $"{part} {Turned(w[1])} {w[2]} {w[3]}" : $"{part} {w[1]} {Turned(w[2])} {Turned(w[3])}";
    }));

    /// <summary>Turns him about his shoulders in place of his hips, so that his guns stay where the line begins.</summary>
    static string Pivot(string posture)
    {
        // The last entry counts, as frames append their own hips to a base posture. The space in
        // "hips " keeps the shift "hips+" out, and a posture without any such entry throws.
        string turn = posture.Split("; ").Last(p => p.StartsWith("hips ", StringComparison.Ordinal)).Split(' ')[1];
        const double up = 0.45;
        (double sin, double cos) = Math.SinCos(GunRoads.Number(turn) * Math.PI / 180);
        // The shoulders lie 0.45 above the hips, so a turn would carry them along a circle; the
        // shift takes that back and lowers him by 0.09. A turn of 90 gives "hips+ 0 0.36 -0.45".
        // Only the first number of the turn is used.
        return FormattableString.Invariant($"{posture}; hips+ 0 {up - up * cos - 0.09:0.###} {-up * sin:0.###}");
    }

    public static IEnumerable<Motion> Ground()
    {
        yield return new("stand", true, (0, Ease), (0.9, Ease + "; chest 3 0 0; hips+ 0 -0.012 0"), (1.8, Ease));
        // The second half is the first one mirrored, and the last posture equals the first, so the
        // cycle of 0.4 seconds repeats without a jump.
        yield return new("run", true, (0, Stride), (0.1, Passing), (0.2, Mirror(Stride)), (0.3, Mirror(Passing)), (0.4, Stride));
        yield return new("huandan", false, (0, Stride + "; arm_left -50 0 20; arm_right -50 0 -20"), (0.1, Passing + "; arm_left -70 0 26; forearm_left -70 0 0; arm_right -70 0 -26; forearm_right -70 0 0"),
            (0.2, Mirror(Stride) + "; arm_left -60 0 26; forearm_left -90 0 0; arm_right -60 0 -26; forearm_right -90 0 0"), (0.3, Mirror(Passing)), (0.4, Stride));
        const string cheer = "arm_left -160 0 -20; forearm_left -10 0 0; arm_right -160 0 20; forearm_right -10 0 0; leg_left 0 0 -12; leg_right 0 0 12";
        yield return new("winner0", false, (0, Crouch), (0.22, cheer + "; hips+ 0 0.34 0"), (0.44, Crouch), (0.7, cheer), (1.2, cheer + "; head -10 0 0"), (3, cheer + "; head -10 0 0"));
        const string twirl = "arm_right -100 0 20; forearm_right -60 0 0; arm_left 20 0 -40; forearm_left -90 0 30; leg_left 0 0 -8; leg_right 0 0 12; head 6 -14 0; chest 0 -10 0";
        // The 360 stays in the later frames; back at 0 he would unwind the whole turn.
        yield return new("winner1", false, (0, Ease), (0.25, Crouch), (0.5, twirl + "; hips 0 360 0"), (0.8, twirl + "; hips 0 360 0; forearm_right -100 0 0"), (1.1, twirl + "; hips 0 360 0; forearm_right -60 0 0"), (3, twirl + "; hips 0 360 0"));
        const string bow = "chest 46 0 0; head 20 0 0; arm_right -40 0 50; forearm_right -60 0 -70; arm_left 30 0 -60; leg_left 0 0 -5; leg_right 14 0 5";
        yield return new("winner2", false, (0, Ease), (0.4, bow), (1.1, bow), (1.5, cheer), (3, cheer));
        yield return new("die", false, (0, "chest -30 0 0; head -24 0 0; arm_left -60 0 -70; arm_right -60 0 70"), (0.25, "hips -40 0 0; chest -24 0 0; head 10 0 0; arm_left -70 0 -80; arm_right -70 0 80; leg_left -30 0 -10; leg_right -60 0 10; shin_right 40 0 0"), (0.6, Fallen), (1, Fallen));
    }

    /// <summary>A leap of some seconds. The last part of its name is added by the animator.</summary>
    public static IEnumerable<Motion> Leaps(int seconds)
    {
        // With 2 seconds, a share of 0.12 falls at 0.24. The first and last frames skip Pivot and
        // keep the height of their own posture, and so does all of "hua", whose Lean frames bring
        // their own shift.
        Motion Leap(string name, params (double share, string posture)[] frames) => new(name + seconds, false, [.. frames.Select(f => (f.share * seconds, f.share is 0 or 1 || name == "hua" ? f.posture : Pivot(f.posture)))]);
        yield return Leap("leap", (0, Crouch), (0.12, Dive + "; hips 40 0 0"), (0.3, Dive), (0.75, Dive + "; hips 84 0 0; head -70 0 0"), (0.92, Crouch), (1, Stride));
        // 372 is the 12 of Stride after a full turn, so he rolls on to the landing instead of
        // back. In the same way "over" ends at -348, and "spin" at 368 about the second axis.
        yield return Leap("flip", (0, Crouch), (0.14, Open + "; hips 0 0 0"), (0.3, Tuck + "; hips 100 0 0"), (0.5, Open + "; hips 190 0 0"), (0.72, Open + "; hips 270 0 0"), (0.9, Crouch + "; hips 372 0 0"), (1, Stride + "; hips 372 0 0"));
        yield return Leap("over", (0, Crouch), (0.14, Open + "; hips -20 0 0"), (0.32, Open + "; hips -150 0 0"), (0.66, Open + "; hips -196 0 0"), (0.84, Tuck + "; hips -310 0 0"), (0.94, Crouch + "; hips -346 0 0"), (1, Stride + "; hips -348 0 0"));
        yield return Leap("spin", (0, Crouch), (0.16, Dive + "; hips 50 60 0"), (0.5, Dive + "; hips 74 200 0; chest -10 0 0"), (0.82, Open + "; hips 30 330 0"), (0.94, Crouch + "; hips 24 360 0"), (1, Stride + "; hips 12 368 0"));
        yield return Leap("hua", (0, Crouch), (0.16, Lean + "; hips+ 0 -0.42 0"), (0.82, Lean + "; hips+ 0 -0.44 0"), (0.94, Crouch), (1, Stride));
    }
}
