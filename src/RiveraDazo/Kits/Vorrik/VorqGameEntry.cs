/*
 * Makes its game the current one in Awake; StartInit later registers the managers, waits frame by
 * frame until those with asynchronous starts are ready, and then releases the callbacks waiting in
 * VorqGame.
 */
using System.Collections;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>Registers a game's managers and starts it when all are ready.</summary>
[ClassOrder(-50)]
public abstract class VorqGameEntry<C> : VorqMono<C> where C : ICopy
{
    public override void Awake() => MakeCurrent();

    VorqGame<C> MakeCurrent()
    {
        VorqGame<C> game = C.searchesScene ? FindObject<VorqGame<C>>() : GetComponent<VorqGame<C>>();
        if (game != null) game.SetAsInstance();
        return game;
    }

    public void StartInit() => StartTask(Init());

    public IEnumerator Init()
    {
        // Repeated because another game may have become current since Awake; it changes nothing if
        // this one still is.
        VorqGame<C> game = MakeCurrent();
        game._applicationIsQuitting = false;
        Log.Info("Add mgr start!");
        if (C.makesBus) VorqGame<C>.AddMgr<DelegateMgr<C>>();
        foreach (VorqManager<C> manager in game.Find<VorqManager<C>>(C.managers)) VorqGame<C>.AddMgr(manager.GetType(), manager);
        Log.Info("wait all mgr inited!");
        while (!VorqGame<C>.IsAllAysncInited())
        {
            if (!C.logsAfterStart) Log.Info(string.Format("VorqGame.IsAllAysncInited() : {0}", VorqGame<C>.IsAllAysncInited()));
            yield return null;
        }
        // Keeps at least one frame between registration and the callbacks, even when no manager
        // needed waiting for.
        yield return null;
        if (!C.logsAfterStart) Log.Info("Add mgr done!");
        VorqGame<C>.SetInited();
        if (C.logsAfterStart) Log.Info("Add mgr done!");
    }
}
