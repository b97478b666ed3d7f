namespace Game.Asleep.Sockets;

/// <summary>The steps in which a pack is read, and how many bytes each needs.</summary>
public sealed class ZPackStatusMgr
{
    private int[] _stepSize = [];

    public int MaxStep
    {
        get => _stepSize.Length;
        set => _stepSize = new int[value];
    }

    public int CurStep { get; private set; }

    public bool ISFirst => CurStep == 0;

    public void ResetStep() => CurStep = 0;

    /// <summary>Goes on, and from the last step to the first again, however far it was to go.</summary>
    public void NextStep(int n = 1) => CurStep = CurStep + n < MaxStep ? CurStep + n : 0;

    /// <summary>Of the next step, unless another one is named.</summary>
    public void SetStepSize(int size, int step = -1) => _stepSize[step < 0 ? CurStep + 1 : step] = size;

    /// <summary>Of the current step, unless another one is named.</summary>
    public int GetStepSize(int step = -1) => _stepSize[step < 0 ? CurStep : step];
}
