using System.Globalization;
using RiveraDazo.Kits;

namespace BokraXueRen;

/// <summary>On the game's root: builds a level from its grid, follows the snowman, and judges the end.</summary>
public class BokraXueRenGame : LevelPart<BokraXueRenGame>
{
    /// <summary>Of a grid's cells, and how high its first row's middle lies, in metres.</summary>
    const float Cell = 0.64f, Top = 6.08f;

    /// <summary>From the picture's middle to its upper edge, and to its right one.</summary>
    const float HalfHeight = 6.4f;
    internal static float HalfWidth => HalfHeight * Screen.width / Screen.height;

    public Camera m_cam;
    public Transform m_wall_left, m_wall_right;

    /// <summary>For a win.</summary>
    public SoundSource m_audioSource;
    public ParticleSystem feast;
    public Backdrop backdrop;

    /// <summary>Below the lowest floor.</summary>
    public SpriteRenderer soil;

    /// <summary>All places where an enemy may land.</summary>
    [NotStored] public List<Transform> m_walls = [];
    [NotStored] public List<PoolObj> m_enemys = [];

    Transform m_tran, m_camTran;
    Vector3 m_camPos;

    /// <summary>Where the grid begins, and how far the camera goes to the right.</summary>
    float m_halfLPos = -3, m_RPos;
    bool m_finish;

    public PlayerCharacter m_player { get; private set; }
    public bool isOver => m_finish;

    static XueRenData data => XueRenData.Instance;

    public override void Awake()
    {
        base.Awake();
        m_tran = transform;
        m_camTran = m_cam.transform;
        m_camPos = m_camTran.position;
        m_halfLPos = -HalfWidth;
    }

    public void Reset()
    {
        m_finish = false;
        StartGame();
    }

    public void StartGame()
    {
        if (m_player != null) DestroyNow(m_player.gameObject);
        PanelMain.Instance.Reset();
        PoolManager.Instance.Reset();
        data.InitLevelData(BokraXueRenEnter.Instance.LevelId, Build);
    }

    void Build()
    {
        PanelMain panel = PanelMain.Instance;
        panel.SetLevel(BokraXueRenEnter.Instance.LevelId);
        m_enemys.Clear();
        m_walls.Clear();
        backdrop.Show(BokraXueRenEnter.Instance.LevelId);
        soil.color = new Color(0.25f, 0.53f, 0.84f) * backdrop.light;
        float right = m_halfLPos + data.m_levelData[0].Count * Cell;
        PutAside(m_wall_left, m_halfLPos - 0.5f);
        PutAside(m_wall_right, right + 0.5f);
        m_RPos = MathF.Max(0, m_halfLPos + right);
        foreach ((int i, List<string> row) in data.m_levelData.Index())
            foreach ((int j, string cell) in row.Index())
                if (cell.Length > 0) Place(cell, new Vector3(j * Cell + m_halfLPos + Cell / 2, Top - i * Cell, 0));
        panel.SetLeft(m_enemys.Count);
        BokraXueRenEnter.Instance.goal = m_enemys.Count;
        if (m_player != null) m_player.Equip(life: (int)data.GetCfgData(1), damage: (int)data.GetCfgData(2));
        panel.ShowGuide1(true);
        Follow();
    }

    void PutAside(Transform wall, float x)
    {
        wall.position = new Vector3(x, wall.position.y, wall.position.z);
        Light(wall.gameObject);
    }

    void Light(GameObject ground) => ground.GetComponentInChildren<SpriteRenderer>().color = backdrop.light;

    /// <param name="cell">A template's name, and perhaps how far to move it: "a2|0.5|-1".</param>
    /// <param name="at">The cell's middle.</param>
    void Place(string cell, Vector3 at)
    {
        string[] parts = cell.Split('|');
        string name = parts[0];
        GameObject template = data.GetEnemyObj(name);
        if (template == null) return;
        for (int i = 1; i < Math.Min(parts.Length, 3); i++) at[i - 1] += float.Parse(parts[i], CultureInfo.InvariantCulture);
        Vector3 below = at - new Vector3(0, Cell / 2, 0);

        // Letters decide what a thing is, in this order.
        if (name.Contains("he"))
        {
            m_player = Copy(template, m_tran).GetComponent<PlayerCharacter>();
            Put(m_player.gameObject, below);
            return;
        }
        PoolObj placed = PoolManager.Instance.Spawn(template, -1, null);
        if (name.Contains('b')) Put(placed.obj, below);
        else if (name.Contains('w'))
        {
            Put(placed.obj, at);
            Light(placed.obj);
            m_walls.Add(placed.obj.transform);
        }
        else if (name.Contains('a'))
        {
            Put(placed.obj, below);
            Arm(placed.obj, 3 * int.Parse(name.AsSpan(1), CultureInfo.InvariantCulture));
            m_enemys.Add(placed);
        }
        else Put(placed.obj, at);
    }

    /// <param name="column">Of the enemy's life; damage and speed follow.</param>
    static void Arm(GameObject enemy, int column)
    {
        enemy.GetComponent<DamageReceiver>().Begin((int)data.GetCfgData(column));
        enemy.GetComponent<DamageDealer>().damage = (int)data.GetCfgData(column + 1);
        enemy.GetComponent<EnemyMove>().Begin(data.GetCfgData(column + 2));
    }

    /// <summary>Without a glide from where it was.</summary>
    internal static void Put(GameObject one, Vector3 at)
    {
        one.transform.position = at;
        if (one.GetComponent<BetweenSteps>().Exists(out BetweenSteps shown)) shown.Leap();
    }

    // In the steps, as the snowman himself: both are shown between two of them, and he does not tremble.
    public override void FixedUpdate() => Follow();

    void Follow()
    {
        if (m_player == null) return;
        m_camTran.position = new Vector3(Math.Clamp(m_player.transform.position.x, 0, m_RPos), m_camPos.y, m_camPos.z);
    }

    /// <summary>An enemy has been defeated.</summary>
    public void Die(GameObject enemy)
    {
        int found = m_enemys.FindIndex(one => one.obj == enemy);
        if (found < 0) return;
        PoolManager.Instance.SetEndTime(m_enemys[found], 0.01f);
        m_enemys.RemoveAt(found);
        PanelMain.Instance.SetLeft(m_enemys.Count);
        if (!m_finish) BokraXueRenEnter.Instance.reached++;
        if (m_enemys.Count == 0) GameEnd(true);
    }

    /// <summary>Counts once a level.</summary>
    public void GameEnd(bool success)
    {
        if (m_finish) return;
        m_finish = true;
        if (success)
        {
            feast.Play();
            m_audioSource.Play();
            if (m_player != null) m_player.Cheer();
            BokraXueRenEnter.Instance.Finish();
        }
        else BokraXueRenEnter.Instance.Fail();
    }
}
