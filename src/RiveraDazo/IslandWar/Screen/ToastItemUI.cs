/*
 * Play shows and sizes the item, starts its clip and sets a delay of the clip's length, after
 * which the stored callback runs. The item does not hide itself: ToastUI does that in the
 * callback.
 */
using RiveraDazo.Kits;

namespace IslandVaz;

/// <summary>One flying message, whose background fits its text.</summary>
public class ToastItemUI : Component
{
    const float WidestText = 645, WrappedWidth = 646;
    static readonly Vector2 border = new(50, 62);

    public CanvasGroup mContentGroup;
    public Rectangle mImgTrans, mTipTrans;
    public Label mTipTxt;

    /// <summary>In and out again; as long as the message lives.</summary>
    public ClipPlayer mFlyAnimation;

    Action _complete;

    public void Play(string tipStr, Action complete)
    {
        mContentGroup.SetGroupVisible(true);
        mTipTxt.text = tipStr;
        Fit();
        _complete = complete;
        mFlyAnimation.Play();
        this.StartDelayCall(mFlyAnimation.clip.length, OnEnd);
    }

    void OnEnd()
    {
        // Cleared before the call, because the callback may Play this very item again and so store
        // a new one, which clearing afterwards would lose.
        Action complete = _complete;
        _complete = null;
        complete?.Invoke();
    }

    void Fit()
    {
        float width = mTipTxt.preferredWidth;
        // A text 700 wide is held to 646, one 300 wide keeps 300.
        mTipTrans.sizeDelta = new Vector2(width > WidestText ? WrappedWidth : width, mTipTrans.sizeDelta.y);
        // Its height hangs on the width.
        mTipTrans.sizeDelta = new Vector2(mTipTrans.sizeDelta.x, mTipTxt.preferredHeight);
        mImgTrans.sizeDelta = mTipTrans.sizeDelta + border;
    }

    public void Hide() => mContentGroup.SetGroupVisible(false);
}
