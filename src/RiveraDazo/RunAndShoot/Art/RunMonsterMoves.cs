namespace Art;

/// <summary>
/// What monsters do. Before a blow they lift their arms and a mark grows over their heads; the blow itself is there within a tenth of a
/// second, and calls "OnBlow".
/// </summary>
static class RunMonsterMoves
{
    const string Open = "; shout* 1; mouth* 0", Shut = "; wince* 1; eyes* 0", Alarm = "; alarm* 1", Loud = "; alarm* 1.35";

    const string Rest = "arm_left 4 0 -16; arm_right 4 0 16; forearm_left -16 0 0; forearm_right -16 0 0";
    const string Sunk = "hips+ 0 -0.16 0; leg_left -26 0 -4; shin_left 44 0 0; foot_left -18 0 0; leg_right -26 0 4; shin_right 44 0 0; foot_right -18 0 0; chest 4 0 0; arm_left 4 0 -26; arm_right 4 0 26; forearm_left -24 0 0; forearm_right -24 0 0";
    const string Thrown = "hips -16 0 0; hips+ 0 0.1 -0.35; chest -16 0 0; head -22 0 8; arm_left -50 0 -70; arm_right -50 0 70; forearm_left -20 0 0; forearm_right -20 0 0; leg_left -30 0 -8; shin_left 30 0 0; leg_right 10 0 10; shin_right 20 0 0" + Shut + Open;
    const string Flung = "chest -20 0 0; head -26 0 0; arm_left -150 0 -50; arm_right -120 0 60; leg_left -60 0 -26; shin_left 20 0 0; leg_right 30 0 26; shin_right 40 0 0" + Open;
    const string Flail = "chest -10 0 0; head 10 0 0; arm_left -60 0 -90; arm_right -170 0 40; leg_left 30 0 -20; shin_left 60 0 0; leg_right -60 0 20; shin_right 10 0 0" + Open;

    const string Lift = "hips -8 0 0; hips+ 0 0.06 0; chest -18 0 0; head -8 0 0; arm_left -168 0 -16; arm_right -168 0 16; forearm_left -16 0 0; forearm_right -16 0 0" + Open;
    const string Slam = "hips 20 0 0; hips+ 0 -0.28 0.2; chest 38 0 0; head -34 0 0; arm_left -74 0 -6; arm_right -74 0 6; leg_left -54 0 -8; shin_left 62 0 0; leg_right -20 0 8; shin_right 62 0 0";

    const string Heave = "hips -6 26 0; hips+ 0 0.05 -0.1; chest -16 26 0; head -2 -44 0; arm_right -176 0 20; forearm_right -24 0 0; hand_right -30 0 0; arm_left -70 0 -30; forearm_left -30 0 0; leg_right 20 0 10; shin_right 20 0 0; leg_left -24 0 -8; shin_left 20 0 0" + Open;
    const string Swat = "hips 24 -14 0; hips+ 0 -0.34 0.3; chest 40 -22 0; head -44 30 0; arm_right -62 0 -14; forearm_right 0 0 0; hand_right 58 0 0; arm_left 30 0 -40; leg_left -66 0 -8; shin_left 66 0 0; leg_right 0 0 10; shin_right 62 0 0";

    public static Motion Once(string name, params (double at, string posture)[] frames) => new(name, false, frames);
    public static Motion Round(string name, params (double at, string posture)[] frames) => new(name, true, frames);

    static Motion Idle(string name, double pace = 1) => Round(name, (0, Rest), (0.42 * pace, Sunk), (0.84 * pace, Rest), (0.9 * pace, Rest + "; eyes* 1"), (0.95 * pace, Rest + "; eyes* 1 0.08 1"), (1.0 * pace, Rest + "; eyes* 1"), (1.26 * pace, Sunk), (1.68 * pace, Rest));

    static Motion Hit => Once("Hit", (0, Rest), (0.05, Thrown), (0.16, Thrown), (0.36, Rest));

    /// <summary>Off the road, head over heels.</summary>
    static Motion Fly => Once("Die", (0, Thrown), (0.1, Flung), (0.3, Flail + "; hips -150 0 20"), (0.55, Flung + "; hips -330 0 40"), (0.8, Flail + "; hips -510 0 20"), (1.05, Flung + "; hips -690 0 0"), (1.4, Flail + "; hips -900 0 0"));

    public static IEnumerable<Motion> Walker()
    {
        yield return Idle("Idel");
        const string Left = "hips 0 0 9; hips+ 0 0.08 0; chest 0 0 -5; leg_left -38 0 0; shin_left 30 0 0; leg_right 26 0 0; arm_left 30 0 -20; arm_right -40 0 20; forearm_right -30 0 0";
        const string Right = "hips 0 0 -9; hips+ 0 0.08 0; chest 0 0 5; leg_right -38 0 0; shin_right 30 0 0; leg_left 26 0 0; arm_right 30 0 20; arm_left -40 0 -20; forearm_left -30 0 0";
        yield return Round("Walk", (0, Left), (0.18, Sunk), (0.36, Right), (0.54, Sunk), (0.72, Left));
        yield return Once("Attack_02", (0, Rest), (0.16, Lift + Alarm), (0.45, Lift + "; chest -26 0 0; hips+ 0 0.14 0" + Loud), (0.75, Lift + "; chest -28 0 0; hips+ 0 0.2 0" + Alarm), (0.85, Slam), (1.02, Slam), (1.25, Rest));
        yield return Hit;
        yield return Fly;
    }

    public static IEnumerable<Motion> Soldier()
    {
        yield return Idle("Idel", 1.2);
        yield return Idle("Idel_02", 0.8);
        yield return Once("Attack", (0, Rest), (0.2, Heave + Alarm), (0.5, Heave + "; hips+ 0 0.12 -0.2; arm_right -186 0 20" + Loud), (0.86, Heave + "; hips+ 0 0.16 -0.2; arm_right -190 0 20" + Alarm), (0.95, Swat), (1.35, Swat), (1.75, Rest));
        yield return Hit;
        yield return Fly;
    }

    /// <summary>When a clip's blow lands.</summary>
    public static double BlowOf(string monster, string clip) => (monster, clip) switch
    {
        ("walker", "Attack_02") => 0.85, ("soldier", "Attack") => 0.95,
        _ => 0,
    };
}
