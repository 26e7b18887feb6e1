/*
 * Ties ropes to nuts or to dolls' hands, depending on the game type and the number of ropes. Each
 * new rope calls ResetNutCoroutine, which starts the wait for the dolls afresh; ResetNut then
 * opens them, lets them dangle and binds all ropes in the order of their keys. As ropes end their
 * free effect, RefreshManEmoji and RefreshWomanEmoji count down until a doll smiles.
 */
using System.Collections;
using RiveraDazo.Kits.ZivaraRurizu;
using Board = RiveraDazo.Kits.ZivaraRurizu;

namespace ZivaraRurizuDollMiniGame;

/// <summary>Gives the ropes into the dolls' hands.</summary>
public class RopeManager : Board.RopeManager
{
    const float BombZ = 2.35f, NutStretching = 2.5f, DollStretching = 0.8f, DollSoftness = 0.001f;

    /// <summary>How many ropes of each doll must still come free before it smiles.</summary>
    public static float mamCtn, womamCtn;

    RunningTask binding;
    Action bound;

    static Hanger hanger => ((HangerManager)HangerManager.instance).hanger;
    static bool hasDolls => LevelsManager.gameType == GameType.Doll;

    /// <summary>
    /// Follows gameType, so the type must be set before the ropes are placed.
    /// </summary>
    protected override List<PosInfo> rows => hasDolls ? GameConfig.RopePosInfoDoll : GameConfig.RopePosInfoSimple;

    /// <summary>
    /// 0 also before there is a list of ropes.
    /// </summary>
    public int GetRopeCount() => _ropes?.Count ?? 0;

    public override Board.Rope InstantiateNewRope(int ID, ActorState actorState, int colorID, RopeLock ropeLock, int explosionCountdown, Board.PlugPlace plugPlace, float x, float y, float z)
    {
        Board.Rope rope = base.InstantiateNewRope(ID, actorState, colorID, ropeLock, explosionCountdown, plugPlace, x, y, z);
        if (rope != null) ResetNutCoroutine(null);
        return rope;
    }

    /// <summary>
    /// With dolls, the hanger is made anew in its old place instead of what the base does.
    /// </summary>
    protected override void Added()
    {
        if (!hasDolls)
        {
            base.Added();
            return;
        }
        Vector3 at = HangerManager.Hight;
        HangerManager.instance.InstantiateNewHanger(2, at.x, at.y, at.z);
    }

    /// <summary>
    /// Without dolls finish is called at once, otherwise only after the binding.
    /// </summary>
    public void ResetNutCoroutine(Action finish)
    {
        if (!hasDolls)
        {
            finish?.Invoke();
            return;
        }
        // The dolls take them only in a moment; what they will hold has no nut until then either.
        foreach ((int i, Board.Rope rope) in _ropes.OrderBy(r => r.Key).Select(r => r.Value).Index()) ((Rope)rope).nutCtrlObjl.SetActive(i == 0 && _ropes.Count % 2 == 1);
        // Each new rope asks for it again; once all are there is enough.
        binding?.Stop();
        // Replaces the finish of a binding that was stopped, also by null when a new rope asks.
        bound = finish;
        binding = StartTask(ResetNut());
    }

    IEnumerator ResetNut()
    {
        // Ropes added within one frame each restart this task, so only the last one gets further.
        yield return null;
        while (hanger == null || !hanger.manInit || !hanger.womaninit || hanger.man == null || hanger.woman == null) yield return null;
        ((HangerManager)HangerManager.instance).OpenDoll();
        // Half a second. Where input is played back no time passes until a level can be played, but frames do.
        for (int frame = 0; frame < 30; frame++) yield return null;
        Log.Info("ResetNut");
        // The hanger may have been replaced or removed during those frames.
        if (hanger == null || hanger.man == null || hanger.woman == null)
        {
            Log.Error("man or woman is null");
            yield break;
        }
        hanger.RefreshManEmoji(false);
        hanger.RefreshWoManEmoji(false);
        // Only now, as OpenDoll has put the dolls in place: OnEffect takes the x where the body
        // stands as its home.
        hanger.man.OnEffect();
        hanger.woman.OnEffect();
        // From left to right, as the hands are.
        Bind([.. _ropes.OrderBy(r => r.Key).Select(r => (Rope)r.Value)]);
        bound?.Invoke();
    }

    /// <summary>
    /// An odd rope out, the first, hangs on a nut; the others go to hands in pairs. The lower key
    /// of a pair takes the right hand, which is on the left of the screen. Other counts than one to
    /// four bind nothing.
    /// </summary>
    void Bind(Rope[] all)
    {
        switch (all.Length)
        {
            case 1:
                BindSimpleNut(all[0]);
                break;
            case 2:
                BindMan(all[0], all[1], 0.8f);
                break;
            case 3:
                BindSimpleNut(all[0]);
                BindMan(all[1], all[2], 0.8f);
                break;
            case 4:
                womamCtn = 2;
                BindMan(all[0], all[1], -0.6f, -2.3f);
                BindDollNut(all[2], isMan: false, isLeft: false);
                BindDollNut(all[3], isMan: false, isLeft: true);
                ResetBoomer(all[2], 0.6f);
                ResetBoomer(all[3], 2.3f);
                break;
        }
    }

    /// <summary>
    /// Without rightBomb the two bombs mirror each other: a leftBomb of 0.8 puts the right one at
    /// -0.8.
    /// </summary>
    void BindMan(Rope right, Rope left, float leftBomb, float? rightBomb = null)
    {
        mamCtn = 2;
        BindDollNut(right, isMan: true, isLeft: false);
        BindDollNut(left, isMan: true, isLeft: true);
        ResetBoomer(right, rightBomb ?? -leftBomb);
        ResetBoomer(left, leftBomb);
    }

    public void BindSimpleNut(Rope rope)
    {
        SetNut(rope, rope.nut.transform, dynamice: false);
        // Set before ResetEndLength, which tightens the rope by it.
        rope.ropeActor.stretching = NutStretching;
        rope.nutCtrlObjl.SetActive(true);
        rope.Key = rope.transform.Find("anahtar").gameObject;
        rope.ResetKey();
        rope.ResetEndLength(false);
    }

    /// <summary>
    /// Ties the rope to the doll's body and lets the hand show the rope's colour and key.
    /// Stretching must be set before ResetEndLength at the end, which divides by it: a plug 4 away
    /// gives a rest length of 4 / 0.8 = 5.
    /// </summary>
    public void BindDollNut(Rope rope, bool isMan, bool isLeft)
    {
        rope.ropeActor.stretching = DollStretching;
        Doll doll = isMan ? hanger.man : hanger.woman;
        SetNut(rope, doll.body.transform, dynamice: true);
        rope.nutCtrlObjl.SetActive(false);
        // OnEnd removes the same call before adding it, so a rope bound twice to one doll still
        // counts once.
        rope.OnEnd(isMan ? RefreshManEmoji : RefreshWomanEmoji);
        var values = new MaterialBlock();
        // The key in the hand takes its colour from the rope's own key.
        if (rope.KeyRenderer != null) rope.KeyRenderer.GetBlock(values);
        Color color = values.GetColor("_Color");
        if (isLeft)
        {
            rope.Key = doll.anahtarleft;
            doll.SetleftColor(rope.colorID);
            doll.SetLeftKeyRendererColor(color);
        }
        else
        {
            rope.Key = doll.anahtarright;
            doll.SetrightColor(rope.colorID);
            doll.SetRightKeyRendererColor(color);
        }
        // Comes after the new Key is assigned, so that the doll's key is the one shown or hidden.
        rope.ResetKey();
        rope.ResetEndLength(true);
    }

    /// <summary>Ties the rope's beginning to something else, by two of its particles.</summary>
    public void SetNut(Rope rope, Transform target, bool dynamice)
    {
        List<RopeTie> ties = rope.ropeActor.ties;
        // Ties 0 and 2 are used, so a rope with fewer than three stays as it is.
        if (ties.Count < 3) return;
        // A doll is pulled by its rope and held a little softly; a nut is not pulled, and its tie
        // has no softness.
        foreach (RopeTie tie in new[] { ties[0], ties[2] }) (tie.pullsBody, tie.softness, tie.target) = (dynamice, dynamice ? DollSoftness : 0, target);
    }

    public void RefreshManEmoji()
    {
        // From 2, the first freed rope leaves 1 and the second 0, which brings the smile.
        if (--mamCtn <= 0) hanger.RefreshManEmoji(true);
    }

    public void RefreshWomanEmoji()
    {
        if (--womamCtn <= 0) hanger.RefreshWoManEmoji(true);
    }

    public void ResetBoomer(Rope rope, float x)
    {
        // The height is that of the last hanger made, so Hight must be set by then.
        if (rope.HaveBoomer()) rope.SetDollBoomerPos(x, HangerManager.Hight.y, BombZ);
    }
}
