namespace Game.Asleep.Sockets;

/// <summary>Reads packs in steps, such as a header that tells the length and then the body.</summary>
public abstract class ZBasePackMgr<T> : ZPackMgr<T> where T : class, new()
{
    protected readonly ZPackStatusMgr pstatusMgr;
    protected readonly ZByteStream byteStream;

    /// <summary>The pack that is being read.</summary>
    protected T? curPack;

    protected ZBasePackMgr(int AnalyseMaxStep, Endian netEndian)
    {
        byteStream = new ZByteStream { Endian = netEndian };
        pstatusMgr = new ZPackStatusMgr { MaxStep = AnalyseMaxStep };
        ZPostInit();
    }

    public override void PackBuffer(byte[] buffer, int offset, int length)
    {
        byteStream.Write(buffer, offset, length);
        while (HasStep && Read())
        {
        }
    }

    public override void Restart()
    {
        byteStream.Reset();
        pstatusMgr.ResetStep();
        curPack = null;
    }

    /// <summary>
    /// Reads a step's bytes into the pack and sets the next step's size. Gives how many steps to go on; 0 waits for more
    /// bytes.
    /// </summary>
    protected abstract int DecodePackWithStep(int step);

    /// <summary>Sets the sizes that are known from the start.</summary>
    protected virtual void ZPostInit() { }

    /// <summary>Enough bytes are there. A step may need none, but no pack begins without any.</summary>
    private bool HasStep =>
        byteStream.ReadableSize >= pstatusMgr.GetStepSize() && (byteStream.ReadableSize > 0 || !pstatusMgr.ISFirst);

    private bool Read()
    {
        curPack ??= new T();
        int steps = DecodePackWithStep(pstatusMgr.CurStep);
        if (steps <= 0)
            return false;
        pstatusMgr.NextStep(steps);
        if (!pstatusMgr.ISFirst)
            return true;
        PushPack(curPack);
        curPack = null;
        return true;
    }
}
