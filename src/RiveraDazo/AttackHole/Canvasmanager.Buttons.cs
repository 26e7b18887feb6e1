namespace AttackHole;

public partial class Canvasmanager
{
    /// <summary>Their heights above the lower edge, as shares of the screen's.</summary>
    static readonly float[] rows = [7 / 32f, 4 / 32f];

    /// <summary>The buttons of the level's weapons, in rising order.</summary>
    Transform[] kinds = [];

    /// <summary>Lays the buttons out, once the level says what can be thrown.</summary>
    public void AttackButton() => ButtonLayOut(LevelData.GetData().nWeaponCount);

    public void ButtonLayOut(int count)
    {
        if (count is < 1 or > 8) return;
        kinds = [.. Enumerable.Range(0, count).Select(i => AttackBtn.GetChild(game.weapons.Checkweapon(i)))];
        Measure();
        switch (count)
        {
            case 1: OneLayOut(0, 0); break;
            case 2: TwoLayOut(0, 1, 0); break;
            case 4 or 7 or 8:
                TwoLayOut(1, 2, 0);
                FourLayOut(0, 3, 0);
                break;
            default:
                OneLayOut(1, 0);
                ThreeLayOut(0, 2, 0);
                break;
        }
        switch (count)
        {
            case 5: TwoLayOut(3, 4, 1); break;
            case 6:
                OneLayOut(4, 1);
                ThreeLayOut(3, 5, 1);
                break;
            case 7:
                OneLayOut(5, 1);
                ThreeLayOut(4, 6, 1);
                break;
            case 8:
                TwoLayOut(5, 6, 1);
                FourLayOut(4, 7, 1);
                break;
        }
        if (count < 8) ClearAtkBtn(count);
    }

    /// <summary>One in the middle of a row.</summary>
    public void OneLayOut(int middle, int row) => Place(middle, 1 / 2f, row);

    /// <summary>Two beside the middle.</summary>
    public void TwoLayOut(int left, int right, int row)
    {
        Place(left, 2 / 5f, row);
        Place(right, 3 / 5f, row);
    }

    /// <summary>The outer two of a row of three.</summary>
    public void ThreeLayOut(int left, int right, int row)
    {
        Place(left, 1 / 4f, row);
        Place(right, 3 / 4f, row);
    }

    /// <summary>The outer two of a row of four.</summary>
    public void FourLayOut(int left, int right, int row)
    {
        Place(left, 1 / 5f, row);
        Place(right, 4 / 5f, row);
    }

    void Place(int kind, float share, int row)
    {
        Transform button = kinds[kind];
        Vector3 low = Leftdown.position;
        button.position = new Vector3(low.x + vecscreen.x * share, low.y + vecscreen.y * rows[row], low.z);
        button.gameObject.SetActive(false);
        button.SetAsLastSibling();
    }

    /// <summary>Takes away the buttons of weapons that the level does not have; the others stand behind them by now.</summary>
    public void ClearAtkBtn(int count)
    {
        for (int i = count; i < 8; i++) DestroyNow(AttackBtn.GetChild(0).gameObject);
    }

    /// <summary>A button rises into the picture. With the last one come the hints.</summary>
    public void AtkBtnMove(Transform button, bool isLast)
    {
        float rest = button.position.y;
        MoveTo(button, 1, rest - 0.5f * vecscreen.y);
        button.gameObject.SetActive(true);
        button.TweenPositionAxis(1, rest, 1).Ease(Ease.BackInOut).OnEnd(() =>
        {
            if (!isLast || game.noBullet) return;
            btnTips.gameObject.SetActive(true);
            btnTips.SetParent(AttackBtn, false);
            btnTips.localPosition = new Vector3(0, -213.64f, 0);
            finger.SetParent(AttackBtn);
        });
    }
}
