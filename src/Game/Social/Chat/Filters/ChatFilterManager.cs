namespace Game.Social.Chat.Filters;

/// <summary>The chain of chat filters. It is switched off: the server decides what may be said.</summary>
public sealed class ChatFilterManager : BaseSingleton<ChatFilterManager>
{
    public IReadOnlyList<IChatFilter> filters { get; } =
    [
        .. typeof(IChatFilter).Assembly.GetTypes()
            .Where(type => type.IsClass && type.IsAssignableTo(typeof(IChatFilter)))
            .Select(type => (IChatFilter)Activator.CreateInstance(type)!)
            .OrderBy(filter => filter.FilterLevel),
    ];

    public bool ChatFilter(ref string text) => true;
}
