namespace Game.Server;

/// <summary>Answers reports of client errors, and stands for a failure that has no answer.</summary>
public sealed class ErrorVO : BaseVO
{
}
