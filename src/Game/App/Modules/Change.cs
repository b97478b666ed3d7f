namespace Game.App.Modules;

/// <summary>What happens to an open screen without its doing.</summary>
[Flags]
public enum Change
{
    None = 0,

    /// <summary>A day has begun, what was shown has run out, or the server's clock was put right: there are other tries, tasks and prices.</summary>
    Time = 1,

    /// <summary>Something was bought, won or used while another module lay over it.</summary>
    Means = 2,

    /// <summary>
    /// The server refused, because another window has sold, locked or used a card or a piece that can be chosen here. Every further try
    /// would end the same way.
    /// </summary>
    Choice = 4,

    /// <summary>
    /// The server refused what is offered here, whatever the reason. Where players share something, another was faster or has changed the
    /// player's rights.
    /// </summary>
    Offer = 8,

    /// <summary>A battle was fought over the screen.</summary>
    Fight = 16,
}
