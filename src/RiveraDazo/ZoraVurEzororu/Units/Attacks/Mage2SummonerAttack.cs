namespace ZoraVurEzororu;

/// <summary>Fights as a mage, and keeps a helper beside him. Each helper that falls costs him dearly.</summary>
public class Mage2SummonerAttack : MageAttack
{
    /// <summary>Of his own strength, for a helper who fell.</summary>
    const float Toll = 0.8f;

    [NotStored] public CharacterTeam summoner;

    /// <summary>Helpers appear here.</summary>
    public Transform creatSummonerPos;
    [NotStored] public CharacterBase _selfCharacterBase;

    static GameManager game => GameManager.Instance;
    static ObjectPoolManager pools => ObjectPoolManager.Instance;

    public override void Start()
    {
        _selfCharacterBase = GetComponent<CharacterBase>();
        this.NewDelay(1, () =>
        {
            if (!_selfCharacterBase.enabled) return;
            _selfCharacterBase.OnDead += () =>
            {
                if (summoner != null && !summoner.IsDead()) summoner.AllCharacterDie();
            };
            CreatSummoner(Draw());
        });
    }

    public override void Init()
    {
        // At its first use it is the start that summons.
        if (_selfCharacterBase != null && _selfCharacterBase.enabled) this.NewDelay(1, () => CreatSummoner(Draw()));
    }

    /// <summary>The second branch of any profession. A summoner would never end, so a juggernaut comes in his place.</summary>
    static Profession Draw() => (Profession)(3 * Chance.Range(0, 5) + 2) is var drawn && drawn == Profession.Mage2Summoner ? Profession.Infantry2Juggernaut : drawn;

    public void CreatSummoner(Profession profession)
    {
        if (summoner != null || _selfCharacterBase.IsDead()) return;
        pools.Show("MergeEffect", creatSummonerPos.position, 2);
        summoner = pools.Spawn("CharacterTeam").GetComponent<CharacterTeam>();
        summoner.transform.position = creatSummonerPos.position with { y = _selfCharacterBase.characterTeam.transform.position.y };
        summoner.CreatOneCharacter(_selfCharacterBase.teamColor, profession, _selfCharacterBase.inTeamIndex);
        summoner.OnDead += () => Lose(profession);
    }

    void Lose(Profession profession)
    {
        summoner = null;
        if (_selfCharacterBase == null) return;
        _selfCharacterBase.BeAttack(gameObject, Toll * _selfCharacterBase.characterAttributes.MaxHp, false, false);
        if (_selfCharacterBase.IsDead()) return;
        this.NewDelay(1, () =>
        {
            if (!game.IsGameOver() && game.gameState == GameState.Battleing && !_selfCharacterBase.IsDead()) CreatSummoner(profession);
        });
    }
}
