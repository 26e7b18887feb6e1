namespace DovoriDozezoriEnter;

/// <summary>All enumerations of the game. Tables and templates use names and numbers.</summary>
public static class Enums
{
    public enum LanguageType { Chinese, English }
    public enum TryType { No, Hero, Weapon, Effect }

    /// <summary>What a level limits.</summary>
    public enum GameType { time, steps }
    public enum EventKey { EventNone, EventLanguageChange, EventLoadAssetBundle, EventUpdateLoadProgress }
    public enum LayerId { NoneLayer, SplashLayer, MainNewLayer, MainLayer, GameLayer }
    public enum DlgId { NoneDlg, ExitDlg, RankDlg, NoticeDlg, ResultDlg, RunDlg, SignInDlg, RewardDlg, SkinDlg, TopLevelsDlg, UpLvDlg, StopDlg, TipDlg, OffLineDlg, AddMoneyDlg, ReviveDlg, ReadyDlg }
    public enum ChangeAnimType { open, close }
    public enum AdType { BANNER, VIDEO, SPLASH, INTERSTITIAL }
    public enum LevelStatus { Start, Finish, Fail }
    public enum SoundType { SoundMusic, SoundEffect }

    public enum SoundId
    {
        BGM01, UIBtn, Enemy_dead, MoveDown1, MoveDown2, MoveLeft, MoveRight, MoveUp1, MoveUp2, Player_ATK1, Player_ATK2, Player_atked, Player_dead,
        combo1, combo2, combo3, combo4, DOUBLE_KILL, MEGA_KILL, TRIPLE_KILL, win, lose, choose_pop_appear, choose_pop_element_select, unlock_skin,
        level_fade_in, level_fade_out, money_fall_2, bomb, boss_incoming, iceBreak, LV_up, bomb_launch, BGM02, BGMMain, BGM03, Coin, CountDown, PoSui,
        Reward, OpenDoor, ChooseItem,
    }

    /// <summary>States of animators, by their names.</summary>
    public enum AnimName
    {
        Idle, Wound, Win, Walk, Die, Attack, AiWalk, AiAttack, Walk_end, Left_Win, Right_Win, Up_Win, Down_Win, StartAiAttack, Run, AIGrenade,
        AIGrenadeWalk, Boss02Atk, AIEnemy7Atk, AIEnemy7Walk, atk01, atk02, atk03, atk04, atk05, atk06, AIGrenade2, Boss1AttackFront, AIHit, AIDie,
        Lose, AiAttack_Gun1, AiAttack_Gun1_Dun, AIWalk_Dun, AIIdle_Dun, AI17_ATK, AI17_Idle, AI17_Walk, AI17_ATK_Shooting,
    }

    /// <summary>Who stands on a board: enemies, and things that break (board, chest and barrel).</summary>
    public enum AiEnemyId
    {
        aiEnemy0, aiEnemy1, aiEnemy2, aiEnemy3, boss1, aiEnemy4, aiEnemy5, aiEnemy6, aiEnemy7, boss2, banzi, XiangZi, Tong, aiEnemy13, aiEnemy14,
        aiEnemy15, aiEnemy16, boss17, boss18,
    }

    /// <summary>Tags at which a dash ends.</summary>
    public enum Obst { Obstacle, Boundary, Player }
    public enum CameraState { NO, Start, End }

    /// <summary>Saws, spikes, and pads that turn the hero.</summary>
    public enum ItemObsType { ItemObs0, ItemObs1, ItemObs2 }

    public enum ObstaclesId
    {
        Obstacles0, Obstacles1, Obstacles2, Obstacles3, Obstacles4, Obstacles5, Obstacles6, Obstacles7, Obstacles8, Obstacles9, Obstacles10,
        Obstacles11, Obstacles12, Obstacles13, Obstacles14, Obstacles15, Obstacles16, Obstacles17, Obstacles18, Obstacles19, Obstacles20,
        Obstacles21, Obstacles22, Obstacles23, Obstacles24, Obstacles25,
    }

    /// <summary>How the menus' stage shows a hero, by his weapon.</summary>
    public enum ShowPlayerAnimName { Show01, Show02, Show03, Show04, Show05, Show06 }
    public enum LvItmeType { No, Natural, Boss }

    /// <summary>The items of a run: attack, strength, shield, healing, one blow for all, poison, drain, ice.</summary>
    public enum BuyITemType { Skill_0, Skill_1, Skill_2, Skill_3, Skill_4, Skill_5, Skill_6, Skill_7 }

    /// <summary>Of the home screen: what can be raised, its lower panels, and its buttons for what is locked.</summary>
    public enum UpType { atk, hp, offLine }
    public enum MainBtnType { up, buy, tryIng }
    public enum BuyBtnType { signIn, ad, buy }

    /// <summary>States in which a thing is bumped.</summary>
    public enum ShuAnimName { Left, Right, Up, Down }
}
