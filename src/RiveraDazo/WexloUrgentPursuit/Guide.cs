using System.Globalization;
using RiveraDazo.Kits.Pursuit;
using TinyStaticData;

namespace WexloUrgentPursuit;

/// <summary>Shows the first moves, or what is new in a level.</summary>
public class Guide : SingletonMono<Guide>
{
    const int StepByStep = 1;

    /// <summary>1 leads through a whole level; 2 to 6 tell of something new.</summary>
    public int id = -1;
    public Animator _animator;

    /// <summary>The step.</summary>
    [NotStored] public int index;
    public Label tipText;

    /// <summary>Who may be chosen at each step.</summary>
    public List<PlayerController> canChoosePlayer = new();

    /// <summary>The third is where the thief goes first when no exit is open to him.</summary>
    public List<MovePoint> canMovePoint = new();
    List<string> content;

    public override void Start()
    {
        content = [TinyLang.Get(30810003), TinyLang.Get(30810003), TinyLang.Get(30810004)];
        if (DeviceInfo.CurrentDevice == DeviceInfo.DeviceType.iPad) transform.parent.localScale = Vector3.one * UIAdapter.TabletScale;
        if (id == StepByStep)
        {
            tipText.text = content[index];
            TipPanel.Pulse(tipText, 1.5f);
        }
        if (id is 4 or 5) GetComponent<Image>().enabled = false;
        else _animator.SetTrigger(id.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>The thief has moved.</summary>
    public void UpdateGuide()
    {
        index++;
        if (id == StepByStep)
        {
            _animator.SetInt("index", index);
            if (index < content.Count) tipText.text = content[index];
        }
        else if (index == 1)
        {
            GetComponent<Image>().enabled = false;
            TipPanel.Instance.ShowPnael(id);
        }
    }

    public bool CheckChoose(PlayerController police) => index < canChoosePlayer.Count && police == canChoosePlayer[index];

    /// <summary>The last step needs no help once the police is on its way.</summary>
    public void CheckHide()
    {
        if (id != StepByStep || index != 2) return;
        GetComponent<Image>().enabled = false;
        tipText.enabled = false;
    }
}
