/*
 * Holds one pool for each kind of thing that appears during play, and pairs each Get method with a
 * Push method that takes the object back. Start builds the pools, so nothing can be borrowed
 * before it has run, and it needs SwitchCharacter and DiceManManager to be there already. Pushing
 * does more than store: men are also taken off CharacterManager's list, and areas lower the counts
 * by which PropAreaManager decides whether another may grow. Effects shown through GetVFXAndPush
 * come back by themselves.
 */
namespace DiceMan;

/// <summary>Lends what comes and goes during play. Its pools stand before anybody takes men from them.</summary>
[ClassOrder(-3)]
public class PoolManager : MonoSingleton<PoolManager>
{
    /// <summary>Where idle things wait. The first child of the areas' one holds the spots on which areas grow.</summary>
    public Transform characterParent, worldUIParent, sfxParent, propAreaParent;
    /// <summary>
    /// Start replaces both lists with a single entry, the look chosen for that side, so whatever
    /// they held before is lost.
    /// </summary>
    public List<GameObject> PlayerCharacterControllersList = new(), EnemyCharacterControllersList = new();
    public GameObject canvasCountText, canvasCharacterTauntText;

    /// <summary>Men come out, a man dies, a die lands, victory.</summary>
    public List<GameObject> vfxList = new();
    public GameObject bigArea, countArea;

    /// <summary>
    /// The pools hold transforms because Pool accepts only components, which a GameObject is not.
    /// The Get methods turn them back into objects.
    /// </summary>
    Pool<Transform> playerCharacterPool, enemyCharacterPool, canvasCountTextPool, canvasCharacterTauntTextPool,
        vfxCreateCharacterPool, vfxCharacterDeathPool, vfxDiceFallGroundPool, vfxVictoryPool, bigAreaPool, countAreaPool;

    public override void Start()
    {
        // The looks are picked by the number of their enum value, so the order of
        // characterControllersList has to match ABCharacterType.
        List<GameObject> looks = SwitchCharacter.Instance.characterControllersList;
        PlayerCharacterControllersList = [looks[(int)DiceManManager.Instance.AB_PlayerCharacterType]];
        EnemyCharacterControllersList = [looks[(int)DiceManManager.Instance.AB_AICharacterType]];
        playerCharacterPool = Make(PlayerCharacterControllersList[0], 1, characterParent);
        enemyCharacterPool = Make(EnemyCharacterControllersList[0], 1, characterParent);
        canvasCountTextPool = Make(canvasCountText, 2, worldUIParent);
        canvasCharacterTauntTextPool = Make(canvasCharacterTauntText, 1, worldUIParent);
        vfxCreateCharacterPool = Make(vfxList[0], 1, sfxParent);
        vfxCharacterDeathPool = Make(vfxList[1], 1, sfxParent);
        vfxDiceFallGroundPool = Make(vfxList[2], 1, sfxParent);
        vfxVictoryPool = Make(vfxList[3], 1, sfxParent);
        // Areas start with no copies; the first request makes one.
        bigAreaPool = Make(bigArea, 0, propAreaParent);
        countAreaPool = Make(countArea, 0, propAreaParent);
    }

    static Pool<Transform> Make(GameObject template, int initialCount, Transform parent) => new(template.transform, initialCount, parent);

    public GameObject GetCharacter(DiceCamp diceCamp) => (diceCamp == DiceCamp.Player ? playerCharacterPool : enemyCharacterPool).GetObject().gameObject;

    /// <summary>
    /// The camp must be the one the man was fetched with, or he would land in the other side's pool
    /// and be lent out with the wrong look. The area state is only passed on to CharacterManager.
    /// </summary>
    public void PushCharacter(GameObject go, DiceCamp diceCamp, AreaState areaState)
    {
        // A tween still running would go on changing a man who lies idle or has already been lent
        // again.
        Tweens.Stop(go.transform);
        go.transform.SetParent(characterParent);
        (diceCamp == DiceCamp.Player ? playerCharacterPool : enemyCharacterPool).ReturnObject(go.transform);
        CharacterManager.Instance.RemoveCharacterToList(go, diceCamp, areaState);
    }

    public GameObject GetWorldUICanvas_CountText() => canvasCountTextPool.GetObject().gameObject;
    public void PushWorldUICanvas_CountText(GameObject go) => canvasCountTextPool.ReturnObject(go.transform);
    public GameObject GetWorldUICanvas_CharacterTauntText() => canvasCharacterTauntTextPool.GetObject().gameObject;
    public void PushWorldUICanvas_CharacterTauntText(GameObject go) => canvasCharacterTauntTextPool.ReturnObject(go.transform);

    public GameObject GetVFX_CreateCharacter() => vfxCreateCharacterPool.GetObject().gameObject;
    public void PushVFX_CreateCharacter(GameObject go) => vfxCreateCharacterPool.ReturnObject(go.transform);
    public GameObject GetVFX_CharacterDeath() => vfxCharacterDeathPool.GetObject().gameObject;
    public void PushVFX_CharacterDeath(GameObject go) => vfxCharacterDeathPool.ReturnObject(go.transform);
    public GameObject GetVFX_DiceFallGround() => vfxDiceFallGroundPool.GetObject().gameObject;
    public void PushVFX_DiceFallGround(GameObject go) => vfxDiceFallGroundPool.ReturnObject(go.transform);
    public GameObject GetVFX_Victory() => vfxVictoryPool.GetObject().gameObject;
    public void PushVFX_Victory(GameObject go) => vfxVictoryPool.ReturnObject(go.transform);

    /// <summary>Shows an effect, by its place in <see cref="vfxList"/>, for two seconds.</summary>
    public void GetVFXAndPush(int index, Vector3 pos)
    {
        // An index outside 0 to 3 shows nothing and borrows nothing.
        switch (index)
        {
            case 0: Show(GetVFX_CreateCharacter(), PushVFX_CreateCharacter, pos); break;
            case 1: Show(GetVFX_CharacterDeath(), PushVFX_CharacterDeath, pos); break;
            case 2: Show(GetVFX_DiceFallGround(), PushVFX_DiceFallGround, pos); break;
            case 3: Show(GetVFX_Victory(), PushVFX_Victory, pos); break;
        }
    }

    void Show(GameObject effect, Action<GameObject> push, Vector3 pos)
    {
        effect.transform.position = pos;
        // Each call borrows a copy of its own and the delayed action remembers which, so effects
        // may overlap: two deaths within two seconds use two copies, and each goes back at its own
        // time. The delay runs as a task of this manager and does not depend on the effect.
        this.NewDelay(2, () => push(effect));
    }

    public GameObject GetPropArea_BigArea() => bigAreaPool.GetObject().gameObject;
    public GameObject GetPropArea_CountArea() => countAreaPool.GetObject().gameObject;

    /// <summary>
    /// The count was raised when the area had finished growing, so each grown area must come back
    /// through here exactly once, or the limit in PropAreaManager shifts.
    /// </summary>
    public void PushPropArea_BigArea(GameObject go)
    {
        bigAreaPool.ReturnObject(go.transform);
        PropAreaManager.Instance.bigAreaCount--;
    }

    public void PushPropArea_CountArea(GameObject go)
    {
        countAreaPool.ReturnObject(go.transform);
        PropAreaManager.Instance.countAreaCount--;
    }
}
