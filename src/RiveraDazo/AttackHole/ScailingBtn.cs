namespace AttackHole;

/// <summary>The picture of the button that changes the view.</summary>
public class ScailingBtn : Component
{
    /// <summary>For the near view, and for the far one.</summary>
    public Sprite amplification, reduce;
    public Image BtnImg;

    public void ChangeImg() => BtnImg.sprite = GameManager.Getinstance.cameraChange.bchangesmall ? amplification : reduce;
}
