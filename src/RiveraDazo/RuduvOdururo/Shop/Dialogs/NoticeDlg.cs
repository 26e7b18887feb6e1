/*
 * A dialog with the behaviour of BaseDlg and its own type.
 */
namespace RuduvOdururoEnter;

public class NoticeDlg : BaseDlg;
