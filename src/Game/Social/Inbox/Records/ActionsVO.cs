namespace Game.Social.Inbox.Records;

/// <summary>A button of a notice.</summary>
public sealed class ActionsVO
{
    /// <summary>An action of the server, a module to open, or "GameService.userRequest" for the web page in <see cref="param"/>.</summary>
    public string? action;

    public string? param;

    /// <summary>The key of the button's label.</summary>
    public string? stringId;
}
