/*
 * Describes the monsters' clips as timed postures in text, which RunMonsters turns into animation
 * files. A posture is a list divided by semicolons: a bone's bare name takes three angles, a plus
 * after the name shifts the bone, and a star scales it. Shared postures are constants, joined with
 * additions into the frames that Once and Round pack into a Motion. A method such as Walker or
 * King yields one set of clips, and the first it yields becomes the clip its prefab starts with,
 * so order matters. BlowOf repeats the times at which blows land and has to change together with
 * the frames.
 */
namespace Art;

/// <summary>
/// What monsters do. Before a blow they lift their arms and a mark grows over their heads; the blow itself is there within a tenth of a
/// second, and calls "OnBlow".
/// </summary>
static class RunMonsterMoves
{
    /// <summary>
    /// Each starts with a semicolon, so it can only be hung on the end of a posture. Open swaps the
    /// mouth for the shout and Shut swaps the eyes for the wince, by scaling one to 1 and the other
    /// to 0. RunMonsters passes alarm, wince and shout a scale of 0 as their resting state, so a
    /// frame has to raise them.
    /// </summary>
    const string Open = "; shout* 1; mouth* 0", Shut = "; wince* 1; eyes* 0", Alarm = "; alarm* 1", Loud = "; alarm* 1.35";

    const string Rest = "arm_left 4 0 -16; arm_right 4 0 16; forearm_left -16 0 0; forearm_right -16 0 0";
    const string Sunk = "hips+ 0 -0.16 0; leg_left -26 0 -4; shin_left 44 0 0; foot_left -18 0 0; leg_right -26 0 4; shin_right 44 0 0; foot_right -18 0 0; chest 4 0 0; arm_left 4 0 -26; arm_right 4 0 26; forearm_left -24 0 0; forearm_right -24 0 0";
    const string Thrown = "hips -16 0 0; hips+ 0 0.1 -0.35; chest -16 0 0; head -22 0 8; arm_left -50 0 -70; arm_right -50 0 70; forearm_left -20 0 0; forearm_right -20 0 0; leg_left -30 0 -8; shin_left 30 0 0; leg_right 10 0 10; shin_right 20 0 0" + Shut + Open;
    const string Flung = "chest -20 0 0; head -26 0 0; arm_left -150 0 -50; arm_right -120 0 60; leg_left -60 0 -26; shin_left 20 0 0; leg_right 30 0 26; shin_right 40 0 0" + Open;
    const string Flail = "chest -10 0 0; head 10 0 0; arm_left -60 0 -90; arm_right -170 0 40; leg_left 30 0 -20; shin_left 60 0 0; leg_right -60 0 20; shin_right 10 0 0" + Open;

    /// <summary>
    /// Lift and Slam are the two ends of a blow with both arms: the arms swing from -168 to -74
    /// degrees while the hips drop from 0.06 above their place to 0.28 below it. The king uses the
    /// same pair, passed through Great.
    /// </summary>
    const string Lift = "hips -8 0 0; hips+ 0 0.06 0; chest -18 0 0; head -8 0 0; arm_left -168 0 -16; arm_right -168 0 16; forearm_left -16 0 0; forearm_right -16 0 0" + Open;
    const string Slam = "hips 20 0 0; hips+ 0 -0.28 0.2; chest 38 0 0; head -34 0 0; arm_left -74 0 -6; arm_right -74 0 6; leg_left -54 0 -8; shin_left 62 0 0; leg_right -20 0 8; shin_right 62 0 0";

    /// <summary>
    /// Heave and Swat are the blow with the right arm alone. The chest turns 10 degrees one way to
    /// wind up and 22 the other way to strike, and the head turns against it, so the face stays
    /// roughly to the front.
    /// </summary>
    const string Heave = "hips -6 8 0; hips+ 0 0.05 -0.1; chest -14 10 0; head -2 -16 0; arm_right -170 0 26; forearm_right -8 0 0; hand_right 84 0 0; arm_left -20 0 -56; forearm_left -50 0 0; leg_right 20 0 10; shin_right 20 0 0; leg_left -24 0 -8; shin_left 20 0 0" + Open;
    const string Swat = "hips 24 -14 0; hips+ 0 -0.34 0.3; chest 40 -22 0; head -44 30 0; arm_right -62 0 -14; forearm_right 0 0 0; hand_right 58 0 0; arm_left 30 0 -40; leg_left -66 0 -8; shin_left 66 0 0; leg_right 0 0 10; shin_right 62 0 0";

    public static Motion Once(string name, params (double at, string posture)[] frames) => new(name, false, frames);
    /// <summary>
    /// The first and last posture have to be the same, or the clip would jump each time it starts
    /// again.
    /// </summary>
    public static Motion Round(string name, params (double at, string posture)[] frames) => new(name, true, frames);

    /// <summary>
    /// All times are multiplied by pace, so a round lasts 1.68 s times pace: 2.016 s at 1.2 and
    /// 1.176 s at 0.7. The blink squashes the eyes to 0.08 of their height; the frames with eyes at
    /// 1 on both sides of it keep it within a tenth of a second.
    /// </summary>
    static Motion Idle(string name, double pace = 1) => Round(name, (0, Rest), (0.42 * pace, Sunk), (0.84 * pace, Rest), (0.9 * pace, Rest + "; eyes* 1"), (0.95 * pace, Rest + "; eyes* 1 0.08 1"), (1.0 * pace, Rest + "; eyes* 1"), (1.26 * pace, Sunk), (1.68 * pace, Rest));

    /// <summary>
    /// The same posture at two times in a row holds it, here from 0.05 to 0.16 s. The attacks below
    /// hold their blows in the same way.
    /// </summary>
    static Motion Hit => Once("Hit", (0, Rest), (0.05, Thrown), (0.16, Thrown), (0.36, Rest));

    static Motion Walk
    {
        get
        {
            const string Left = "hips 0 0 9; hips+ 0 0.08 0; chest 0 0 -5; leg_left -38 0 0; shin_left 30 0 0; leg_right 26 0 0; arm_left 30 0 -20; arm_right -40 0 20; forearm_right -30 0 0";
            // This is Left in a mirror: left and right limbs change places and the last angle of
            // each changes its sign. Whoever alters one step has to alter the other, or the
            // monster limps.
            const string Right = "hips 0 0 -9; hips+ 0 0.08 0; chest 0 0 5; leg_right -38 0 0; shin_right 30 0 0; leg_left 26 0 0; arm_right 30 0 20; arm_left -40 0 -20; forearm_left -30 0 0";
            return Round("Walk", (0, Left), (0.18, Sunk), (0.36, Right), (0.54, Sunk), (0.72, Left));
        }
    }

    /// <summary>Off the road, head over heels.</summary>
    static Motion Fly => Once("Die", (0, Thrown), (0.1, Flung), (0.3, Flail + "; hips -150 0 20"), (0.55, Flung + "; hips -330 0 40"), (0.8, Flail + "; hips -510 0 20"), (1.05, Flung + "; hips -690 0 0"), (1.4, Flail + "; hips -900 0 0"));

    public static IEnumerable<Motion> Walker()
    {
        yield return Idle("Idel");
        yield return Walk;
        // The mark swells to 1.35 at 0.45 s and is back at 1 by 0.75 s. Slam carries no Alarm, so
        // the mark goes as the arms come down. The appended entries give chest and hips whole new
        // values, not amounts to add to those in Lift. Slam's first frame, 0.85, is also the
        // number in BlowOf.
        yield return Once("Attack_02", (0, Rest), (0.16, Lift + Alarm), (0.45, Lift + "; chest -26 0 0; hips+ 0 0.14 0" + Loud), (0.75, Lift + "; chest -28 0 0; hips+ 0 0.2 0" + Alarm), (0.85, Slam), (1.02, Slam), (1.25, Rest));
        yield return Hit;
        // The clip from Fly is named "Die". Its hip angle runs on from -150 to -900, two and a
        // half turns in all; if the angles were brought back within one turn, the body would swing
        // to and fro between frames instead of tumbling on.
        yield return Fly;
    }

    public static IEnumerable<Motion> Soldier()
    {
        yield return Idle("Idel", 1.2);
        yield return Idle("Idel_02", 0.8);
        yield return Walk;
        // The arm creeps on from -170 to -186 degrees while the mark is up, so the wait does not
        // look frozen. Swat is reached at 0.95 s, the time in BlowOf, and held for 0.4 s.
        yield return Once("Attack", (0, Rest), (0.2, Heave + Alarm), (0.5, Heave + "; hips+ 0 0.12 -0.2; arm_right -182 0 26" + Loud), (0.86, Heave + "; hips+ 0 0.16 -0.2; arm_right -186 0 26" + Alarm), (0.95, Swat), (1.35, Swat), (1.75, Rest));
        yield return Hit;
        yield return Fly;
    }

    public static IEnumerable<Motion> Elite()
    {
        const string Up = "hips+ 0 0.3 0; chest -12 0 0; arm_left -60 0 -110; arm_right -60 0 110; forearm_left -30 0 -20; forearm_right -30 0 20" + Open;
        const string Down = "hips+ 0 -0.45 0.2; chest 14 0 0; arm_left -60 0 -24; arm_right -60 0 24; forearm_left -10 0 0; forearm_right -10 0 0";
        const string Boxer = "arm_left -30 0 -70; arm_right -30 0 70; forearm_left -60 0 -60; forearm_right -60 0 60";
        yield return Round("Idel", (0, Boxer), (0.3, Boxer + "; hips+ 0.25 -0.1 0; arm_left -30 0 -90"), (0.6, Boxer), (0.9, Boxer + "; hips+ -0.25 -0.1 0; arm_right -30 0 90"), (1.2, Boxer));
        // It rises from 0.3 to 0.5 while the mark is up, then drops to -0.45 within a tenth of a
        // second. Down is reached at 1.2 s, as BlowOf says.
        yield return Once("Attack", (0, Boxer), (0.22, Up + Alarm), (0.6, Up + "; arm_left -70 0 -140; arm_right -70 0 140" + Loud), (1.1, Up + "; hips+ 0 0.5 0; arm_left -70 0 -150; arm_right -70 0 150" + Alarm), (1.2, Down), (1.55, Down), (1.9, Boxer));
        yield return Hit;
        yield return Fly;
    }

    /// <summary>Those who throw hold it over their heads until then.</summary>
    public static IEnumerable<Motion> Thrower()
    {
        const string Ready = "hips -4 0 0; chest -6 16 0; head 2 -16 0; arm_right -166 0 14; forearm_right -10 0 0; arm_left -50 0 -30; forearm_left -30 0 0";
        const string Sway = "hips+ 0 -0.18 0; leg_left -26 0 -4; shin_left 44 0 0; leg_right -26 0 4; shin_right 44 0 0; chest 0 16 4; head 0 -16 -6; arm_right -172 0 22; forearm_right -14 0 0; arm_left -40 0 -40; forearm_left -30 0 0";
        yield return Round("Idel", (0, Ready), (0.4, Sway), (0.8, Ready), (0.86, Ready + "; eyes* 1"), (0.9, Ready + "; eyes* 1 0.08 1"), (0.95, Ready + "; eyes* 1"), (1.2, Sway), (1.6, Ready));
        // The arm goes back for 0.08 s and is thrown forward by 0.22 s. There is no Alarm here,
        // and BlowOf has no entry for those who throw, so the clip gets no OnBlow event.
        yield return Once("Attack_01", (0, Ready), (0.08, Ready + "; chest -26 30 0; hips+ 0 0.1 -0.2; arm_right -200 0 14" + Open), (0.22, "hips 16 -20 0; chest 24 -30 0; head -30 40 0; arm_right -50 0 -20; arm_left 30 0 -40; leg_left -40 0 0; shin_left 40 0 0; hips+ 0 -0.12 0.2" + Open), (0.5, "chest 20 -20 0; head -16 20 0; arm_right -30 0 -10"), (0.85, Ready));
        yield return Hit;
        yield return Fly;
    }

    public static IEnumerable<Motion> Dice()
    {
        yield return Idle("Idel", 0.7);
        // It pops up from a twentieth of its size, overshoots to 1.25, shrinks to 0.9 and then
        // hops.
        yield return Once("show", (0, Rest + "; hips* 0.05; alarm* 0"), (0.18, Rest + "; hips* 1.25"), (0.3, Rest + "; hips* 0.9"), (0.42, "hips+ 0 0.7 0; arm_left -160 0 -30; arm_right -160 0 30" + Open), (0.62, Sunk), (0.75, Rest));
        yield return Hit;
        yield return Fly;
    }

    /// <summary>The same for somebody larger: he moves as far as he is tall.</summary>
    static string Great(string posture, double size = 2.1) => string.Join("; ", posture.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(one =>
        one.StartsWith("hips+", StringComparison.Ordinal) ? "hips+ " + string.Join(' ', one.Split(' ')[1..].Select(v => Figure.Text(size * double.Parse(v, System.Globalization.CultureInfo.InvariantCulture)))) : one));

    public static IEnumerable<Motion> King()
    {
        // Great multiplies only the "hips+" shifts by 2.1, since angles and scales do not depend
        // on size: in Slam 0 -0.28 0.2 becomes 0 -0.588 0.42. It parses what stands between single
        // spaces, so a doubled space inside such an entry would throw. Rest has no shift and comes
        // back as it was.
        string rest = Great(Rest), sunk = Great(Sunk), lift = Great(Lift), slam = Great(Slam);
        yield return Round("Idel", (0, rest), (0.7, sunk), (1.4, rest));
        yield return Once("Attack_01", (0, rest), (0.3, lift + Alarm), (0.8, lift + "; chest -28 0 0" + Loud), (1.25, lift + "; chest -30 0 0" + Alarm), (1.35, slam), (1.8, slam), (2.2, rest));
        // The postures written out from here on do not go through Great, so their shifts are
        // already in the king's own measure.
        const string Breath = "hips -10 0 0; hips+ 0 0.3 -0.5; chest -24 0 0; head -24 0 0; chest* 1.08; arm_left 30 0 -60; arm_right 30 0 60; forearm_left -40 0 0; forearm_right -40 0 0";
        const string Roar = "hips 14 0 0; hips+ 0 -0.3 0.6; chest 20 0 0; head -20 0 0; head* 1.15; arm_left 50 0 -50; arm_right 50 0 50" + Open;
        yield return Once("Attack_02", (0, rest), (0.4, Breath + Alarm), (1.4, Breath + "; chest* 1.16" + Loud), (1.5, Roar), (2.1, Roar), (2.5, rest));
        const string Crouched = "hips+ 0 -1 0; leg_left -60 0 -14; shin_left 90 0 0; leg_right -60 0 14; shin_right 90 0 0; chest 20 0 0; arm_left 40 0 -40; arm_right 40 0 40";
        const string Leap = "hips+ 0 3.4 0; leg_left -70 0 -20; shin_left 80 0 0; leg_right -70 0 20; shin_right 80 0 0; arm_left -160 0 -40; arm_right -160 0 40" + Open;
        // The mark stays up through the crouch and is gone in the leap. The blow is the landing,
        // the second Crouched stretch at 1.6 s, not the jump.
        yield return Once("Attack_03", (0, rest), (0.5, Crouched + Alarm), (1.0, Crouched + Loud), (1.35, Leap), (1.5, Leap), (1.6, Crouched), (2.0, Crouched), (2.4, rest));
        const string Asleep = "hips+ 0 -1.1 0; leg_left -80 0 -20; shin_left 110 0 0; leg_right -80 0 20; shin_right 110 0 0; chest 30 0 0; head 30 0 0; arm_left -40 0 -10; arm_right -40 0 10" + Shut;
        const string Chest = "chest -14 0 0; head -20 0 0; forearm_left -120 0 0; forearm_right -120 0 0" + Open;
        // He sleeps until 0.6 s, rears up by 0.9 s and then beats his chest. The two arms swap
        // between near and far every 0.15 s, so one strikes while the other draws back.
        yield return Once("Show_01", (0, Asleep), (0.6, Asleep), (0.9, "hips+ 0 0.3 0; chest -20 0 0; head -30 0 0; arm_left -30 0 -100; arm_right -30 0 100" + Open), (1.5, "hips+ 0 0.3 0; chest -24 0 0; head -34 0 0; arm_left -30 0 -110; arm_right -30 0 110" + Open),
            (1.7, Chest + "; arm_left -40 0 10; arm_right -40 0 40"), (1.85, Chest + "; arm_left -40 0 -40; arm_right -40 0 -10"), (2.0, Chest + "; arm_left -40 0 10; arm_right -40 0 40"), (2.15, Chest + "; arm_left -40 0 -40; arm_right -40 0 -10"), (2.6, rest));
        yield return Once("Hit", (0, rest), (0.06, "hips -6 0 0; chest -8 0 0; head -14 0 8; arm_left -20 0 -30; arm_right -20 0 30" + Shut + Open), (0.18, "hips -6 0 0; chest -8 0 0; head -14 0 8; arm_left -20 0 -30; arm_right -20 0 30" + Shut + Open), (0.4, rest));
        // He does not fly off as the others do but topples: he is down at 1.3 s, bounces from -1.2
        // to -0.9, and settles at 1.6 s.
        yield return Once("Die", (0, rest), (0.2, "hips -14 0 0; chest -20 0 0; head -30 0 0; arm_left -100 0 -70; arm_right -100 0 70" + Open), (0.8, "hips -10 0 12; chest -10 0 10; head -10 0 -20; arm_left -130 0 -70; arm_right -60 0 90" + Shut + Open),
            (1.3, "hips -86 0 0; hips+ 0 -1.2 -1.5; arm_left 0 0 -80; arm_right 0 0 80" + Shut + Open), (1.42, "hips -80 0 0; hips+ 0 -0.9 -1.5; arm_left 0 0 -70; arm_right 0 0 70" + Shut), (1.6, "hips -88 0 0; hips+ 0 -1.2 -1.5; arm_left 0 0 -80; arm_right 0 0 80" + Shut));
    }

    public static IEnumerable<Motion> Magician()
    {
        const string Hover = "hips 8 0 0; arm_left -30 0 -40; forearm_left -40 0 0; arm_right -50 0 30; forearm_right -30 0 0; hand_right 30 0 0";
        const string Call = "hips -8 0 0; hips+ 0 0.5 0; chest -14 0 0; head -10 0 0; arm_right -150 0 20; forearm_right 0 0 0; hand_right 60 0 0; arm_left -130 0 -40" + Open;
        yield return Round("Idel", (0, Hover), (0.8, Hover + "; hips+ 0 0.4 0; arm_left -40 0 -50"), (1.6, Hover));
        yield return Once("Attack", (0, Hover), (0.3, Call + "; hips+ 0 0.7 0"), (0.5, "hips 16 0 0; chest 14 0 0; head -14 0 0; arm_right -70 0 0; hand_right 40 0 0; arm_left -70 0 -10" + Open), (1.4, "hips 16 0 0; chest 14 0 0; head -14 0 0; arm_right -74 0 0; hand_right 40 0 0; arm_left -74 0 -10" + Open), (2, Hover));
        // He grows from a fiftieth of his size while turning twice. The last frame keeps the 720
        // degrees, which look the same as the 0 in Hover; with 0 there he would spin all the way
        // back.
        yield return Once("ShowTime", (0, Hover + "; hips* 0.02; hips 0 0 0"), (0.3, Call + "; hips* 1.2; hips 0 360 0"), (0.6, Call + "; hips* 1; hips 0 720 0"), (1.3, Call + "; hips 0 720 0"), (1.6, Hover + "; hips 8 720 0"));
        // Four turns, faster after the first, while he rises by 12 and shrinks almost to nothing.
        yield return Once("RunAway", (0, Call), (0.5, Call + "; hips 0 360 0; hips+ 0 1 0"), (1.2, Call + "; hips 0 1080 0; hips+ 0 6 0; hips* 0.6"), (1.6, Call + "; hips 0 1440 0; hips+ 0 12 0; hips* 0.02"));
        yield return Once("Die", (0, Thrown), (0.3, Flung + "; hips -40 90 0; hips+ 0 1 0"), (0.7, Flail + "; hips -90 270 20; hips+ 0 1.6 -1"), (1, Flail + "; hips -130 360 20; hips+ 0 -1 -2; hips* 0.6"), (1.2, Flail + "; hips -130 360 20; hips+ 0 -2 -2; hips* 0.02"));
    }

    /// <summary>Those who run ahead of the hero.</summary>
    public static IEnumerable<Motion> Chaser()
    {
        const string Left = "hips 14 0 6; hips+ 0 0.1 0; leg_left -60 0 0; shin_left 30 0 0; leg_right 44 0 0; shin_right 50 0 0; arm_left -20 0 -50; arm_right -20 0 30; head -10 0 0";
        const string Right = "hips 14 0 -6; hips+ 0 0.1 0; leg_right -60 0 0; shin_right 30 0 0; leg_left 44 0 0; shin_left 50 0 0; arm_left -20 0 -30; arm_right -20 0 50; head -10 0 0";
        const string Air = "hips 6 0 0; leg_left -50 0 0; shin_left 60 0 0; leg_right 30 0 0; shin_right 40 0 0; arm_left -40 0 -90; arm_right -40 0 90" + Open;
        const string Low = "hips+ 0 -0.4 0; hips -30 0 0; leg_left -70 0 0; leg_right -50 0 0; arm_left -40 0 -60; arm_right -40 0 60";
        // Two strides in 0.48 s, with a low passing posture between them.
        yield return Round("Run", (0, Left), (0.12, "hips 12 0 0; hips+ 0 -0.1 0; arm_left -20 0 -20; arm_right -20 0 20"), (0.24, Right), (0.36, "hips 12 0 0; hips+ 0 -0.1 0; arm_left -20 0 -20; arm_right -20 0 20"), (0.48, Left));
        yield return Once("Jump", (0, Left), (0.15, Air), (0.4, Air), (0.5, Left));
        yield return Once("BigJump", (0, Sunk), (0.1, Air), (0.8, Air + "; hips 10 360 0"));
        yield return Round("Fall", (0, Air), (0.12, Air + "; arm_left -40 0 -40; arm_right -40 0 40"), (0.24, Air));
        // A full turn forwards. It ends at 360 degrees, upright again, so a clip that starts at 0
        // can follow without a visible jump.
        yield return Once("Roll", (0, Sunk), (0.2, "hips 180 0 0; hips+ 0 -0.2 0"), (0.4, "hips 360 0 0"));
        yield return Once("Downslide", (0, Left), (0.1, Low), (0.5, Low), (0.7, Left));
        // Yields four clips; those with "Jump_" before their name have the same frames as the
        // plain ones. A turn begins on one stride and ends on the other.
        foreach (string air in new[] { "", "Jump_" })
        {
            yield return Once(air + "TurnLeft", (0, Left), (0.08, Left + "; hips 10 -24 20"), (0.2, Right));
            yield return Once(air + "TurnRight", (0, Right), (0.08, Right + "; hips 10 24 -20"), (0.2, Left));
        }
        // It looks back and laughs.
        const string Back = "hips 0 180 0; arm_left -140 0 -40; arm_right -140 0 40" + Open;
        yield return Round("Show_01", (0, Back), (0.2, Back + "; hips+ 0 0.4 0; leg_left -20 0 -20; leg_right -20 0 20"), (0.4, Back));
    }

    /// <summary>When a clip's blow lands.</summary>
    public static double BlowOf(string monster, string clip) => (monster, clip) switch
    {
        ("walker", "Attack_02") => 0.85, ("soldier", "Attack") => 0.95, ("elite", "Attack") => 1.2,
        ("king", "Attack_01") => 1.35, ("king", "Attack_02") => 1.5, ("king", "Attack_03") => 1.6,
        _ => 0,
    };
}
