/*
 * Names the buff that GunTrialDlg draws; None grants nothing there.
 */
namespace RunAndShootEnter;

public enum StartBuffType { None, Fire, ShootSpeed }
