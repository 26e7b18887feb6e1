namespace RuduvOdururoEnter;

/// <summary>The game's enumerations. Tables and templates use names and numbers.</summary>
public static class Enums
{
    public enum DlgId
    {
        NoneDlg, ExitDlg, RankDlg, NoticeDlg, DlgTankShop, DlgAdvanced, TopDlg, GuideMaskDlg, DlgMerge, UpgradeDlg, RewardTip, TipDlg, TankShopDlg, RuningDlg, GetDiamDlg, GetCoinDlg,
        ReadyDlg, MainBottom, HistoryDlg, MaskDlg, LoginDlg, SettingUpDlg, DaliyDlg, AirdropDlg, AdSpeedDlg, DiceDlg, GetSkinDlg, GetGunDlg, GetRewardDlg,
    }

    public enum EventKey { EventNone, EventLanguageChange, GuideSynthesisTank, GuideStartBtn, GuideBuyTankBtn, EventShowDel, EventHideDel }

    public enum SoundType { SoundMusic, SoundEffect }

    /// <summary>From ShootingJJQ to ShootingJTL: "Shooting" and the type of a gun.</summary>
    public enum SoundId
    {
        SoundMain, SoundRun, UIBtn, Coin, Sniper_Shoot, UnLockTank, BuyTank, Merge, Die, BoxDown, Shooting, Boom, StartBtn, foot1, foot2, foot3, foot4, foot5, foot6, HeadShoot1, HeadShoot2,
        Daojishi, Success, Fail, ChangeBullet, TurnAudio, Reward, BossStart, SuccessAnima, KillBoss, Cundang, Nice, Impossible, PaySkin, Yes, ShootingJJQ, ShootingSQ, ShootingLDQ,
        ShootingBQ, ShootingXDQ, ShootingCFQ, ShootingJTL, GunRoom, SkinRoom, MainRoom, TurnRoom, DiceJump, DiceThrow, DiceTread, Hammer,
    }

    /// <summary>The pages behind the bottom bar. The component of this name plays their sounds.</summary>
    public enum BottomBtnSound { DressBtn, MainBtn, GunBtn, TableBtn }

    /// <summary>Lists that turn their pages: the pages themselves, and the buttons below them.</summary>
    public enum ScrollType { page, buttom }

    public enum AdType { BANNER, VIDEO, SPLASH, INTERSTITIAL }
    public enum UITalkType { Player, Enemy, Hostage }
    public enum EnemyType { Normal, Boss, Hostage }

    /// <summary>Who fired.</summary>
    public enum BulletType { My, Enemy }

    /// <summary>Also the place of its template among the obstacles.</summary>
    public enum ObsType { drum, xiaoyoutong, qiqiu, jiantou, zhongwu, End_gun, End_skin }
}
