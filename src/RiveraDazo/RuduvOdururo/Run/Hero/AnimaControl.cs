namespace RuduvOdururoEnter;

/// <summary>Beside the hero's animator: the clips of his leaps say when he aims.</summary>
public class AnimaControl : Component
{
    public void TakeShoot()
    {
        Player hero = Player._instance;
        // A clip may still play when the road is over.
        if (!hero.gameStart) return;
        hero.isShoot = true;
        hero.ShowLine();
        if (hero.isCheck) return;
        hero.isCheck = true;
        Log.Info("允许检测");
    }

    public void CloseShoot()
    {
        Player hero = Player._instance;
        if (!hero.isCheck) return;
        hero.isCheck = hero.isShoot = false;
        hero.isBack = true;
    }
}
