/*
 * Holds the level's state and passes its changes on to the listeners. StartGame must come first,
 * since it gathers them and sets Playing; outside that state enemies refuse hits in TakeDamage.
 * Victory and GameOver both go through End, and Victory also stores the progress. isPlaying can be
 * asked even where no instance exists, and is then false.
 */
namespace vuskPimzoDTZEnter;

/// <summary>Runs one level: tells its parts when it begins, and when it is won or lost.</summary>
public class GameManager : LevelPart<GameManager>
{
    public enum GameState { Menu, Playing, GameOver, Success, Pause }

    public bool isWatchingAd;
    public LayerMask layerGround, layerEnemy, layerPlayer;

    /// <summary>How much of the wall is left, from 0 to 3.</summary>
    public int levelStarGot;

    [NotStored] public List<IListener> listeners = [];
    [NotStored] public List<GameObject> enemyAlives = [], listEnemyChasingPlayer = [];

    public GameState State { get; private set; }

    public static bool isPlaying => Instance != null && Instance.State == GameState.Playing;

    public override void Update()
    {
        if (Input.GetKey(Key.LeftControl) && Input.GetKeyDown(Key.R)) Preferences.DeleteAll();
    }

    public void StartGame()
    {
        State = GameState.Playing;
        // Listeners that appear later must come in through AddListener.
        listeners.AddRange(FindObjects<Component>().OfType<IListener>());
        // No listener may be added or removed during the call: changing a list breaks its foreach.
        foreach (IListener one in listeners) one.IPlay();
    }

    public void Gamepause()
    {
        State = GameState.Pause;
        foreach (IListener one in listeners) one.IPause();
    }

    public void UnPause()
    {
        State = GameState.Playing;
        foreach (IListener one in listeners) one.IUnPause();
    }

    public void Victory()
    {
        if (State == GameState.Success) return;
        End(GameState.Success);
        foreach (IListener one in listeners) one.ISuccess();
        int level = GlobalValue.levelPlaying;
        // Winning level 2 again after level 5 leaves 5.
        if (level > GlobalValue.LevelPass) GlobalValue.LevelPass = level;
        // Asked again after the listeners have run, since one may have changed the state, and then
        // no stars are stored.
        if (State == GameState.Success) GlobalValue.LevelStar(level, levelStarGot);
    }

    public void GameOver()
    {
        // Read before End overwrites it, so that a repeated call tells the listeners nothing.
        bool isOver = State == GameState.GameOver;
        End(GameState.GameOver);
        if (isOver) return;
        foreach (IListener one in listeners) one.IGameOver();
    }

    void End(GameState state)
    {
        Clock.timeScale = 1;
        SoundManager.Instance.PauseMusic(true);
        State = state;
    }

    public void AddListener(IListener l)
    {
        if (!listeners.Contains(l)) listeners.Add(l);
    }

    public void RemoveListener(IListener l) => listeners.Remove(l);

    public void RigisterEnemy(GameObject obj) => enemyAlives.Add(obj);
    public void RemoveEnemy(GameObject obj) => enemyAlives.Remove(obj);
    public int EnemyAlive() => enemyAlives.Count;

    /// <summary>All levels are open anyway.</summary>
    public void UnlockNextLevel() { }
}
