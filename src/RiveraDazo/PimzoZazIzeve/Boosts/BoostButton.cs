using ZAZIzeves.Scripts.Assets;
using ZAZIzeves.Scripts.Popups;

namespace ZAZIzeves.Scripts.Boosts;

/// <summary>Shows how many of a boost one has, and chooses it.</summary>
public partial class BoostButton : Component
{
    public BoostType boostType;
    public Label guiCounter;
    public int count;
    public BoostParameters parameters;
    public GameObject icon, lockObject;
    public BoundEvent OnZeroCount = new(), OnMoreThanZeroCount = new(), OnSelected = new(), OnUnSelected = new();
    public bool selected;

    static GameManager game => GameManager.Instance;

    public int Count
    {
        get => count;
        set
        {
            count = value;
            Preferences.SetInt(boostType.ToString(), value);
            Preferences.Save();
            UpdateText();
        }
    }

    static int level => LevelManager.Instance != null ? LevelManager.Instance.levelNum : game._mapProgressManager.CurrentLevel;

    public override void Start()
    {
        parameters = ResourceAssets.Instance.boostSettings.boosts.First(boost => boost.boostType == boostType);
        if (level < parameters.openLevel) Lock();
    }

    public override void OnEnable() => UpdateCount();

    /// <summary>One that was taken and not used comes back when the level ends.</summary>
    public override void OnDestroy()
    {
        if (!selected || !game.boostTypesGame.Contains(boostType)) return;
        Preferences.SetInt(boostType.ToString(), count + 1);
        Preferences.Save();
    }

    public void UpdateCount()
    {
        count = Preferences.GetInt(boostType.ToString());
        UpdateText();
    }

    public void UpdateText()
    {
        (count < 1 ? OnZeroCount : OnMoreThanZeroCount).Invoke();
        guiCounter.text = count.ToString();
    }

    public void Lock() => lockObject.SetActive(true);

    public void Unlock()
    {
        if (level >= parameters.openLevel) lockObject.SetActive(false);
    }

    /// <summary>Before a level: only marks it.</summary>
    public void SpendBoost()
    {
        if (!selected && count < 1) OpenShop();
        else Select(!selected);
    }

    /// <summary>During a level: takes one, for the next tap. Pressed again, it gives it back.</summary>
    public void SpendBoostGame()
    {
        if (lockObject.activeSelf) return;
        // It works at once, and would be wasted on a board that nobody can tap.
        if (boostType == BoostType.Random && manager.GameState is not (GameState.Playing or GameState.Tutorial)) return;
        if (selected)
        {
            Count++;
            Unselect();
        }
        else if (count < 1) OpenShop();
        else
        {
            Count--;
            game.boostTypesGame.Add(boostType);
            Select(true);
            if (boostType == BoostType.Random) ProceedBoost(BoostType.Random, null);
        }
    }

    void Select(bool on)
    {
        selected = on;
        (on ? OnSelected : OnUnSelected).Invoke();
    }

    public void Unselect()
    {
        game.boostTypes.Clear();
        game.boostTypesGame.Clear();
        Select(false);
    }

    void OpenShop()
    {
        var shop = (BoostShop)PopupManager.Instance.boostShop.Show();
        shop.SetBoost(parameters, icon);
        shop.OnHide += UpdateCount;
    }
}
