using System;
using System.Collections.Generic;

namespace RirizidOriduv;

[Serializable]
public class LvList
{
    public List<lvInfo> mLvInfo = new();
}
