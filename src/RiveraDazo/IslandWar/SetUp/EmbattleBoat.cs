/*
 * Gives ReadyManager the places of one boat by index, its lock state and a single marker that is
 * moved from place to place. Init must run before a place is asked for its boat, since it hands
 * each one its owner and index.
 */
namespace IslandVaz;

/// <summary>A boat that is being filled.</summary>
public class EmbattleBoat : Component
{
    public GameObject mLockGo, mUnlockGo;

    /// <summary>Four at most.</summary>
    public EmbattleSlot[] mSlotArr = [];

    /// <summary>Marks the place where a squad would go.</summary>
    public GameObject mSelectedGo;

    int mIndex;
    bool mIsUnlock;

    public int Index => mIndex;
    public int Count => mSlotArr.Length;
    /// <summary>
    /// Null outside the array instead of an exception, so a caller that uses the result at once
    /// must pass a valid index.
    /// </summary>
    public EmbattleSlot this[int index] => index >= 0 && index < Count ? mSlotArr[index] : null;

    public bool IsUnlock
    {
        get => mIsUnlock;
        set
        {
            mIsUnlock = value;
            mUnlockGo.SetActive(value);
            mLockGo.SetActive(!value);
        }
    }

    /// <summary>Below 0 for none.</summary>
    public int SelectedSlotIndex
    {
        set
        {
            mSelectedGo.SetActive(value >= 0);
            if (value >= 0) mSelectedGo.transform.position = mSlotArr[value].transform.position;
        }
    }

    public void Init(int index)
    {
        mIndex = index;
        for (int i = 0; i < mSlotArr.Length; i++) mSlotArr[i].Init(this, i);
    }
}
