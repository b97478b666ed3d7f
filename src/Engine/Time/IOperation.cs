namespace Engine.Time;

/// <summary>Something that goes on beside the frames and that a routine can wait for.</summary>
public interface IOperation
{
    bool IsDone { get; }

    /// <summary>How far it has come, 0 to 1.</summary>
    float Progress { get; }
}
