/*
 * Names the stages of a download; a new Task starts at Ready, the zero value.
 */
namespace Ostrel.Base;

public enum TASK_STATE { Ready, Downloading, Finished, Canceling, Canceled, Error }
