/*
 * Turns a Level record into a hanger, plug places, ropes and a lock on the board, and turns the
 * board back into a JSON file. Parse and Build are there for the Load of a subclass: Parse reads
 * the text, and Build initialises the four managers and fills them in an order that lets ropes
 * find their plug places. In the other direction Snapshot gathers the ropes, and SaveCurMeshState
 * adds the rest and writes the file. The counts in the record matter as much as the lists, because
 * loading stops at them.
 */
using System.Collections;
using System.IO;
using System.Text;
using ZivaraRurizuMiniGame;

namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Builds the board from a level, and writes it down again for the editor.</summary>
public abstract class LevelsManager : SorvuSingleton<LevelsManager>
{
    public abstract string _saveLevelDirectory { get; }
    public string _levelExtension => ".json";

    /// <param name="finish">Called once the level is ready, by games that need time for it.</param>
    public abstract void Load(int level, Action finish);

    /// <summary>A level that does not exist is empty.</summary>
    protected static Level Parse(int number, TextAsset text)
    {
        if (text != null)
        {
            Log.Info("levelSaveJson: " + text.text);
            return RecordJson.Read<Level>(text.text);
        }
        Log.Info("no levelSaveJson:");
        Log.Error("There is no level " + number);
        // The loss only runs as a task, so the caller gets its empty level first and can still
        // build an empty board before GameOver(false) comes.
        instance.StartTask(Lose());
        return new Level();
    }

    /// <summary>In the next frame: only then the client listens.</summary>
    static IEnumerator Lose()
    {
        yield return null;
        ZivaraRurizuGame.instance.GameOver(false);
    }

    /// <param name="ropesAre">The ropes are there, the lock is not yet.</param>
    protected void Build(Level level, Action ropesAre = null)
    {
        // The managers are initialised before anything is made, and plug places come before ropes,
        // because LoadRopes looks them up by ID.
        HangerManager.instance.Init();
        PlugPlacesManager.instance.Init();
        RopeManager.instance.Init();
        LockManager.instance.Init();
        LoadHanger(level);
        LoadPlugPlaces(level);
        LoadRopes(level);
        ropesAre?.Invoke();
        LoadLock(level);
        // Set through the property and not on the game itself, so that followers such as the label
        // in MenuMain hear the new number.
        RellqGameUtilities.NumberOfStepsCurrent = level._numberOfSteps;
    }

    public virtual void LoadHanger(Level level)
    {
        if (level._levelHanger is { } hanger) HangerManager.instance.InstantiateNewHanger(hanger.ID, hanger.pos.x, hanger.pos.y, hanger.pos.z);
    }

    public void LoadPlugPlaces(Level level)
    {
        // The count decides, not the list: with a count of 3 and five entries the last two are
        // left out, and with a count above the list's length the whole list is used.
        foreach (LevelPlugPlace place in level._levelPlugPlace.Take(level._numberOfPlugPlace))
            PlugPlacesManager.instance.InstantiateNewPlugPlace(place.ID, place.colorID, place.pos.x, place.pos.y, place.pos.z);
    }

    public void LoadRopes(Level level)
    {
        ZivaraRurizuGame.instance._numberOfRope = level._numberOfRope;
        // Kept in the order of the level, since the second loop lays the ropes by their position
        // in this list and not by their ID.
        var made = new List<Rope>();
        foreach (LevelRope r in level._levelRope.Take(level._numberOfRope))
        {
            PlugPlace place = PlugPlacesManager.instance.GetPlugPlaceByID(r.pluggerID);
            made.Add(RopeManager.instance.InstantiateNewRope(r.ID, r.actorState, r.colorID, r.ropeLock, r.explosionCountdown, place, r.pos.x, r.pos.y, r.pos.z));
        }
        // Each new rope has moved those before.
        foreach ((int i, Rope rope) in made.Index())
        {
            // A rope that was not made still uses up its index, so the ropes after it are laid in
            // the same places as if it were there.
            if (rope == null) continue;
            rope.LayStraight(i);
            // A saved shape is used only when it has a position for each particle. With 40
            // positions for 50 particles the rope stays as LayStraight left it.
            if (rope.actorState is { } state && state.positions.Count >= rope.ropeActor.particleCount) LoadActorState(rope.ropeActor, state);
        }
    }

    public void LoadLock(Level level)
    {
        if (level._levelLock is { } padlock) LockManager.instance.InstantiateNewLocker(padlock.ID, padlock.pos.x, padlock.pos.y, padlock.pos.z);
    }

    /// <summary>
    /// Both lists are copied, so the saved state does not change when the rope moves on.
    /// LoadActorState copies as well, which keeps the level's record apart from the living rope.
    /// </summary>
    public static ActorState SaveActorState(RopeBody actor) => new() { positions = [.. actor.places], velocities = [.. actor.velocities] };

    public static void LoadActorState(RopeBody actor, ActorState state)
    {
        actor.places = [.. state.positions];
        actor.velocities = [.. state.velocities];
    }

    /// <summary>The ropes as they lie now.</summary>
    internal Level Snapshot()
    {
        // Only the ropes and their count are filled in here; hanger, lock, plug places and steps
        // are left to the caller.
        var level = new Level { _numberOfRope = RopeManager.instance.ropes.Count };
        foreach ((int ID, Rope rope) in RopeManager.instance.ropes)
        {
            Vector3 at = rope.transform.localPosition;
            level._levelRope.Add(new LevelRope(ID, SaveActorState(rope.ropeActor), rope.colorID, rope.curPlugPlace.ID, rope.ropeLock, rope.ExplosionCountdownCurrent, at.x, at.y, at.z));
        }
        return level;
    }

    /// <summary>Where the lock is written down to be: in the world, since its manager stands where it hangs.</summary>
    protected virtual Vector3 PlaceOf(Lock locker) => locker.transform.position;

    public void SaveCurMeshState(int level, int numberOfSteps)
    {
        // The parts are joined as plain text, so _saveLevelDirectory has to bring its own
        // separators, the last one included. Level 7 then ends up in that folder as Level7.json.
        string folder = Folders.data + _saveLevelDirectory;
        Log.Info("@LOG LevelsManager-SaveCurMeshState: " + folder);
        Directory.CreateDirectory(folder);
        Level saved = Snapshot();
        if (HangerManager.instance.curHanger.Exists(out Hanger hanger))
        {
            Vector3 at = hanger.transform.localPosition;
            saved._levelHanger = new LevelHanger(hanger.ID, at.x, at.y, at.z);
        }
        if (LockManager.instance.curLocker.Exists(out Lock locker))
        {
            Vector3 at = PlaceOf(locker);
            saved._levelLock = new LevelLock(locker.ID, at.x, at.y, at.z);
        }
        foreach (PlugPlace place in PlugPlacesManager.instance.plugPlaces.Values)
        {
            Vector3 at = place.transform.localPosition;
            saved._levelPlugPlace.Add(new LevelPlugPlace(place.ID, place.colorID, at.x, at.y, at.z));
        }
        // Without this count LoadPlugPlaces would take none of the places just listed.
        saved._numberOfPlugPlace = saved._levelPlugPlace.Count;
        saved._numberOfSteps = numberOfSteps;
        string path = folder + "Level" + level + _levelExtension;
        SafeFile.Write(path, Encoding.UTF8.GetBytes(RecordJson.Write(saved)));
        Log.Info("@LOG LevelsManager-SaveCurMeshState path: " + path);
    }

    /// <summary>
    /// Reads a level from the resources without touching the game: unlike in Parse, a missing one
    /// gives an empty level and no loss.
    /// </summary>
    public static Level LoadSaveLevel(int level)
    {
        string name = "Levels/Level" + level;
        Log.Info("LoadSaveLevel: " + name + ".json");
        if (Resources.Load<TextAsset>(name).Exists(out TextAsset text))
        {
            Log.Info("levelSaveJson: " + text.text);
            return RecordJson.Read<Level>(text.text);
        }
        Log.Info("no levelSaveJson:");
        return new Level();
    }
}
