/*
 * Adds nothing to BaseDlg but a type of its own.
 */
namespace DovoriDozezoriEnter;

public class NoticeDlg : BaseDlg;
