namespace Game.Data;

/// <summary>What the client needs to sign in to the chat server.</summary>
public sealed class UP_SEEDVO : BaseVO
{
}
