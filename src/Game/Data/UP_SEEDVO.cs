namespace Game.Data;

/// <summary>What the client needs to sign in to the chat server.</summary>
public class UP_SEEDVO : BaseVO
{
}
