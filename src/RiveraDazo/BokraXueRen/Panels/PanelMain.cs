/*
 * Shows the level and the number of enemies left, passes button clicks on to the game, and leads
 * through two hints in level 1. The hints form a small state machine on m_step: hiding the walking
 * hint moves it from 0 to 1 and shows the jumping hint, and hiding that one moves it to 2. Calls
 * that do not fit the level or the step are dropped, so the controls can report each touch.
 * SetLevel has to run before the hints, which compare m_levelId.
 */
using System.Globalization;
using RiveraDazo.Kits;

namespace BokraXueRen;

/// <summary>The screen: level, enemies left, and the two first hints of level 1.</summary>
public class PanelMain : LevelPart<PanelMain>
{
    public SoundSource m_audioSource;
    public Button m_btnBack, m_btnReset;
    public Label m_level, m_left;
    public Rectangle m_topRect;
    public Transform m_jump, m_slider;

    /// <summary>How to walk, and how to jump.</summary>
    public GameObject m_guide1, m_guide2;

    int m_levelId;

    /// <summary>How many hints are done.</summary>
    int m_step;

    /// <summary>Both are done.</summary>
    internal bool isTaught => m_levelId == 1 && m_step == 2;

    public override void Awake()
    {
        base.Awake();
        m_btnBack.onClick.AddListener(ClickExit);
        m_btnReset.onClick.AddListener(ClickReset);
    }

    public void ClickPause() => BokraXueRenEnter.Instance.Pause();
    public void ClickContinue() => BokraXueRenEnter.Instance.Resume();
    public void ClickExit() => BokraXueRenGame.Instance.GameEnd(false);

    public void ClickReset()
    {
        m_audioSource.Play();
        BokraXueRenEnter.Instance.Reset();
    }

    public void SetLevel(int levelId)
    {
        m_levelId = levelId;
        Show(m_level, BokraXueRenEnter.Instance.levelText, levelId);
    }

    public void SetLeft(int count) => Show(m_left, BokraXueRenEnter.Instance.leftText, count);

    void Show(Label label, string text, int number)
    {
        label.text = string.Format(CultureInfo.InvariantCulture, text, number);
        // Below a notch.
        m_topRect.anchoredPosition = new Vector2(0, Screen.safeArea.height - Screen.height);
    }

    public void ShowGuide1(bool show)
    {
        if (m_levelId != 1 || m_step != 0) return;
        m_guide1.SetActive(show);
        if (show) BringUp(m_guide1.transform, m_slider);
        else
        {
            // The step must move on first, since ShowGuide2 returns at once unless m_step is 1.
            m_step = 1;
            ShowGuide2(true);
        }
    }

    public void ShowGuide2(bool show)
    {
        // A jump during step 0 is dropped here, so the jumping hint still comes after walking.
        if (m_levelId != 1 || m_step != 1) return;
        m_guide2.SetActive(show);
        if (show) BringUp(m_guide2.transform, m_jump);
        else m_step = 2;
    }

    static void BringUp(Transform guide, Transform control)
    {
        // The order matters: the control goes last, and so comes after the guide.
        guide.SetAsLastSibling();
        control.SetAsLastSibling();
    }

    /// <summary>The level begins: no hint is done, and none is left from before.</summary>
    public void Reset()
    {
        m_step = 0;
        m_guide1.SetActive(false);
        m_guide2.SetActive(false);
    }
}
