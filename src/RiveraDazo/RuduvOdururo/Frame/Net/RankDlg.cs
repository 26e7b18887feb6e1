/*
 * Gives the ranking dialog its own type, with all behaviour from BaseDlg.
 */
namespace RuduvOdururoEnter;

public class RankDlg : BaseDlg;
