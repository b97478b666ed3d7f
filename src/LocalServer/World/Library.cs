namespace LocalServer.World;

/// <summary>One of each <see cref="IWorldBook"/>.</summary>
internal sealed class Library
{
    private readonly OrderedDictionary<Type, IWorldBook> books = [];

    public Library()
    {
        var types = typeof(Library).Assembly.GetTypes().Where(type => type.IsClass && type.IsAssignableTo(typeof(IWorldBook)));
        foreach (var type in types.OrderBy(type => type.FullName, StringComparer.Ordinal))
            Open(type);
    }

    /// <summary>Each comes after those that it builds on.</summary>
    public IEnumerable<IWorldBook> All => books.Values;

    public T Get<T>() where T : IWorldBook => (T)books[typeof(T)];

    private IWorldBook Open(Type type)
    {
        if (books.TryGetValue(type, out var book))
            return book;
        var constructor = type.GetConstructors().Single();
        object[] needed = [.. constructor.GetParameters().Select(parameter => Open(parameter.ParameterType))];
        return books[type] = (IWorldBook)constructor.Invoke(needed);
    }
}
