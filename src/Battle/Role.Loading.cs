/*
 * Brings an actor's model onto its place of the stage and takes it off again. Load asks the pool
 * for the model at res; the answer sets the state, and InternalLoad ties model, node, director and
 * HUD together. Unload undoes this, and LoadDefault puts a copy of roleProto in the model's place.
 * All three raise requests, so that an answer to an older request is recognised and its model
 * given back. A role whose res is null gets no model, only a node.
 */
using Ostrel.Base;

namespace Ostrel.Battle;

public partial class Role
{
    public void Load()
    {
        if (loadingState == LoadingState.Loaded) return;
        int request = ++requests;
        if (string.IsNullOrEmpty(res))
        {
            // Null stands for a weapon, which needs only its node; an empty path is an error. Both
            // end as Loaded, so that nothing waits for them.
            if (res is null) InternalLoad();
            else Log.Error("Actor " + id + " has no path to a model");
            loadingState = LoadingState.Loaded;
            return;
        }
        isDefaultRes = false;
        loadingState = LoadingState.Loading;
        string path = res;
        GameObjectPool.GetAsync(path, null, (arrived, _) =>
        {
            // If Load runs twice, the requests are 1 and 2; the answer to 1 finds 2 here, and its
            // model goes back to the pool.
            if (request != requests)
            {
                if (arrived != null) GameObjectPool.Release(arrived);
                return;
            }
            loadingState = LoadingState.Loaded; // First: scripts that hear of it may clear the battle, or fail.
            if (arrived is GameObject model && model != null)
            {
                model.SetActive(true);
                InternalLoad(model);
            }
            else
            {
                Log.Error("The battle plays without actor " + id + ": '" + path + "' holds no model");
                if (arrived != null) GameObjectPool.Release(arrived);
            }
        }, false);
    }

    public void Unload()
    {
        // Outdates an answer that is still on its way, so that no model appears after this.
        requests++;
        bool wasLoaded = loadingState == LoadingState.Loaded;
        loadingState = LoadingState.Unloaded;
        if (wasLoaded) InternalUnload();
    }

    public bool IsLoaded() => loadingState == LoadingState.Loaded;
    public void CollectLoadingTask(List<LoadingTask> taskList) => taskList.Add(this);
    public string GetResourceName() => res;

    /// <summary>Shows the stand-in <see cref="roleProto"/> instead of the actor's own model.</summary>
    public void LoadDefault()
    {
        if (roleProto == null || isDefaultRes) return;
        requests++;
        ReleaseModel();
        var model = (GameObject)PrefabObjectPool.Get(roleProto);
        isDefaultRes = true;
        model.SetActive(true);
        loadingState = LoadingState.Loaded;
        InternalLoad(model);
    }

    void InternalLoad(GameObject go)
    {
        roleGO = go;
        BattleComponentHub hub = player.hub;
        if (hub != null)
        {
            // A role with a master stands on a summoned node, the others on the actors' nodes.
            if (master is not null) node = hub.weaponManager == null ? null : hub.weaponManager.GetSummonedNode(position);
            else node = hub.actorManager == null ? null : hub.actorManager.GetBattleActionNode(position);
        }
        if (node != null)
        {
            node.role = this;
            node.EnableSimpleShadow(isSimpleShadow);
            node.AttachActor(go, true, player.GetUseMeshSimplify());
            node.AutoAssignRenderOrder();
        }
        else
        {
            Log.Error(string.Format("Node is null!，position={0},player.hub = {1}\nid={2}，pos={3}，res={4}", position, hub == null ? "" : hub.name, id, position, res));
        }
        go.SetActive(true);
        TakeDirector();
        if (node != null && node.Hud != null) node.Hud.SetData(hudData);
        // Last, when node, director and HUD data are set; it is also called when no node was
        // found.
        player.RoleLoaded(this);
    }

    /// <summary>A weapon: its node is the whole of it.</summary>
    void InternalLoad()
    {
        if (player.hub != null && player.hub.weaponManager != null) node = player.hub.weaponManager.GetSummonedNode((int)id);
        if (node == null) return;
        node.role = this;
        TakeDirector();
    }

    void TakeDirector()
    {
        if (node == null) return;
        director = node.GetComponent<TimelineDirector>();
        audio = node.GetComponent<SoundSource>();
        // Else a node that is shown again would repeat its last skill.
        if (director != null) director.playOnStart = false;
    }

    void InternalUnload()
    {
        if (node != null && node.Hud != null) node.Hud.SetData(null);
        // Before the model: clips that are cut off still find the card, and leave it as they end.
        if (director != null)
        {
            director.timeline = null;
            director.ClearBindings(); // The stage is used again, the skills of this battle are not.
        }
        ReleaseModel();
        director = null;
        // While the node is still known: the next line forgets it, and res too, so a path must be
        // set before Load can fetch a model again.
        if (node != null) node.role = null;
        (res, audio, node, position, master) = (null, null, null, 0, null);
    }

    void ReleaseModel()
    {
        if (roleGO == null) return;
        if (node != null)
        {
            if (node.card != null)
            {
                node.card.MarkResetting(CardResetting.CardColor | CardResetting.SortingLayer);
                node.Reset();
            }
            node.ResetRenderOrder();
            node.DettachActor();
        }
        // The flag tells which pool the model came from, so it is cleared only after the release.
        if (isDefaultRes) PrefabObjectPool.Release(roleGO, false);
        else GameObjectPool.Release(roleGO);
        isDefaultRes = false;
        roleGO = null;
    }
}
